/*
 * Gathers a surname, a booking code and a departure date in local state and hands them to the
 * online check-in modal. The button stays disabled until all three are filled, so the modal isn't
 * opened with an empty one.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { ModalScreen } from "@/navigation/routeNames";
import { Button } from "@/ui/components/Button";
import { DatePicker } from "@/ui/components/DatePicker";
import { TextInput } from "@/ui/components/TextInput";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";

const styles = StyleSheet.create({ form: { padding: 16, gap: 16 } });

/** Opens the check-in of a booking that isn't stored on this device. */
export const OciDemoScreen = () => {
  const { navigate } = useAppNavigation();
  const [surname, setSurname] = useState("");
  const [code, setCode] = useState("");
  // An empty string stands for no date chosen yet; DatePicker replaces it through onDateChange.
  const [departureDate, setDepartureDate] = useState("");

  // The code goes in as bookingRef, while surname and date travel as fallbacks.
  const openCheckIn = () =>
    navigate(ModalScreen.OnlineCheckIn, {
      bookingRef: code,
      fallbackSurname: surname,
      fallbackDepartureDate: departureDate,
    });

  return (
    <View style={styles.form}>
      <TextInput
        placeholder="Surname"
        accessibilityLabel="Surname"
        value={surname}
        onChangeText={setSurname}
      />
      <TextInput
        placeholder="Altea code"
        accessibilityLabel="Altea code"
        value={code}
        onChangeText={setCode}
      />
      <DatePicker onDateChange={setDepartureDate} />
      <Button
        label="Open OCI flow"
        onPress={openCheckIn}
        disabled={!surname || !code || !departureDate}
        identityTag="Open OCI flow"
      />
    </View>
  );
};

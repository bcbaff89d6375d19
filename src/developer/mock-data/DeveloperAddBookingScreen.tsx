/*
 * Lets a developer create a booking from two dates, a passenger count and a reference. The form
 * hook holds the input, and the pickers and text fields report their changes to it. Submitting
 * invents the passengers, generates the booking, puts it into the store and opens its details in
 * the travel tab.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import {
  dateOnlyToDateObjectAtDeviceLocalMidnight,
  deviceLocalDateToDateOnly,
} from "@/common/dates";
import { bookingsSlice } from "@/features/bookings";
import { StackScreen, TabScreen } from "@/navigation/routeNames";
import { useAppDispatch } from "@/state/hooks";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { Container } from "@/ui/components/Container";
import { DatePicker } from "@/ui/components/DatePicker";
import { IconSwitch } from "@/ui/components/IconSwitch";
import { KeyboardAwareScrollView } from "@/ui/components/KeyboardAwareScrollView";
import { Separator } from "@/ui/components/Separator";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { TextInput } from "@/ui/components/TextInput";
import { Touchable } from "@/ui/components/Touchable";
import { tID } from "@/ui/design-system/testIdentifiers";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { createFormPageStyles } from "@/ui/forms/createFormPageStyles";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { fakePerson } from "./fakeValues";
import { generateBooking } from "./generateBooking";
import { readPassengerCount } from "./readPassengerCount";
import { useBookingForm } from "./useBookingForm";

const styles = StyleSheet.create({
  oneWay: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});

/**
 * Both text fields carry this same accessibility label, so a search by it finds two.
 */
const FIELD_LABEL = "Text input field";

/**
 * The form keeps Date objects while the pickers work with plain days. An undefined date passes
 * through and leaves the picker without an initial day.
 */
const toDay = (date: Date | undefined) => date && deviceLocalDateToDateOnly(date);
/**
 * The way back from a picked day: midnight in the device's time zone, which toDay turns into the
 * same day again.
 */
const toMidnight = dateOnlyToDateObjectAtDeviceLocalMidnight;

/** Makes a booking out of nothing and opens it. */
export const DeveloperAddBookingScreen = () => {
  const { t } = useTranslation("general");
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const pageStyles = useThemeAwareObject(createFormPageStyles);
  const { form, isOneWay, change, shuffleDates, toggleOneWay } = useBookingForm();
  const { outboundDate, inboundDate, bookingRef } = form;
  // The form keeps the text as typed, and the number is worked out anew on each render. A falsy
  // result, such as 0, blocks submitting.
  const paxCount = readPassengerCount(form.paxCount);

  const submit = () => {
    // Repeats part of the button's condition, which also narrows the types for the calls below.
    // The reference is checked by the button alone: one made of spaces disables it, but spaces
    // around other characters are passed on as typed.
    if (!outboundDate || !paxCount) return;
    // Calls fakePerson once per passenger, so a count of 3 gives three separately made people. It
    // also receives undefined and the index as arguments, as Array.from passes them.
    const pax = Array.from({ length: paxCount }, fakePerson);
    const booking = generateBooking({ pax, outboundDate, inboundDate, bookingRef });
    // The booking must be in the store before navigating, since the details screen is given
    // nothing but the reference.
    dispatch(bookingsSlice.actions.addBookingManually(booking));
    // With initial set to false, React Navigation keeps the tab's first screen beneath the
    // details, so going back leads there.
    navigate(TabScreen.TRAVEL, {
      screen: StackScreen.BookingOverviewDetails,
      params: { bookingRef },
      initial: false,
    });
  };

  // The inbound picker is disabled for a one-way trip, while the shuffle button stays usable. The
  // submit button needs an outbound date, a passenger count and a reference; an inbound date is
  // not required.
  return (
    <Container style={pageStyles.page}>
      <KeyboardAwareScrollView contentContainerStyle={pageStyles.content}>
        <Touchable accessibilityRole="button" onPress={toggleOneWay} style={styles.oneWay}>
          <Text>{t("one_way")}</Text>
          <IconSwitch value={isOneWay} />
        </Touchable>
        <Spacer />
        <ButtonWithClickLogging
          label={t("shuffle_dates")}
          rightIcon="Shuffle"
          onPress={shuffleDates}
          identityTag="shuffle_dates"
        />
        <Spacer />
        <Separator />
        <Spacer />
        <DatePicker
          label={t("outbound")}
          initialDate={toDay(outboundDate)}
          onDateChange={(day) => change({ outboundDate: toMidnight(day) })}
        />
        <Spacer size="gapS" />
        <DatePicker
          label={t("inbound")}
          initialDate={toDay(inboundDate)}
          onDateChange={(day) => change({ inboundDate: toMidnight(day) })}
          disabled={isOneWay}
        />
        <Spacer size="gapS" />
        <TextInput
          label={t("pax_count")}
          accessibilityLabel={FIELD_LABEL}
          value={form.paxCount}
          onChangeText={(text) => change({ paxCount: text })}
          keyboardType="number-pad"
        />
        <Spacer size="gapS" />
        <TextInput
          label={t("booking_ref")}
          accessibilityLabel={FIELD_LABEL}
          value={bookingRef}
          onChangeText={(text) => change({ bookingRef: text })}
        />
        <Spacer size="gapS" />
        <Separator />
        <Spacer />
        <ButtonWithClickLogging
          type="primary"
          label={t("submit")}
          onPress={submit}
          disabled={!outboundDate || !paxCount || !bookingRef.trim()}
          testID={tID("developer_add_test_booking")}
          identityTag="submit"
        />
      </KeyboardAwareScrollView>
    </Container>
  );
};

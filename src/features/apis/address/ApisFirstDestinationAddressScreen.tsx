/*
 * Lets the user enter the first night's address for one passenger and writes it to the store. The
 * passenger's stored address goes into useFirstNightAddressForm, which returns the current values,
 * the errors and the inputs to draw for the chosen journey cause. Both buttons go through
 * getCheckedAddress, so an address that fails the check is not dispatched. Continue saves for this
 * passenger and goes back to the entry screen; applying to all writes to every passenger and stays
 * here.
 */
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { useResourceBundleAsSortedObject } from "@/i18n/useResourceBundleAsSortedObject";
import { StackScreen } from "@/navigation/routeNames";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { uiSlice } from "@/state/ui/uiSlice";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { Container } from "@/ui/components/Container";
import { RefusalContext } from "@/ui/components/InputHolder";
import { KeyboardAwareScrollView } from "@/ui/components/KeyboardAwareScrollView";
import { ListSelect } from "@/ui/components/ListSelect";
import { PickerSelect } from "@/ui/components/PickerSelect";
import { TextInput } from "@/ui/components/TextInput";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { createFormPageStyles } from "@/ui/forms/createFormPageStyles";
import { useRefusal } from "@/ui/forms/useRefusal";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { apisSlice } from "../apisSlice";
import { selectPersonalApisDataByIndex } from "../selectPersonalApisDataByIndex";
import { journeyCauseOptions } from "./firstDestinationAddressInputs";
import { useFirstNightAddressForm } from "./useFirstNightAddressForm";

interface FirstDestinationAddressScreenProps {
  route: AppRoute<typeof StackScreen.ApisFirstDestinationAddress>;
}

const { updateSubmitRequestPassenger, updateAllSubmitRequestPassengers } = apisSlice.actions;

/** Where a passenger spends the first night in the United States. */
export const ApisFirstDestinationAddressScreen = ({
  route,
}: FirstDestinationAddressScreenProps) => {
  // The position in the booking's passenger list. It selects the stored entry and is the key under
  // which save writes.
  const { paxIndex } = route.params;
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createFormPageStyles);
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  // A failed check calls refuse, and the context hands the resulting refusal to the inputs below
  // it.
  const { refusal, refuse } = useRefusal();
  const states = useResourceBundleAsSortedObject({ namespace: "americanStates" });
  // May be absent. It supplies the booking reference for the way back and the number of passengers
  // for the second button.
  const entry = useAppSelector(({ apis }) => apis.submitRequest.data);
  const stored = useAppSelector((state) => selectPersonalApisDataByIndex(state, paxIndex));
  const { address, errors, inputs, updateFirstNightAddress, resetDataToJourneyCause, check } =
    useFirstNightAddressForm(stored?.firstNightAddress);

  // Gives the checked address, or nothing after telling the inputs of the refusal. Callers have to
  // stop when they get nothing.
  const getCheckedAddress = () => {
    const firstNightAddress = check();
    if (!firstNightAddress) refuse();
    return firstNightAddress;
  };

  const applyToAll = () => {
    const firstNightAddress = getCheckedAddress();
    if (!firstNightAddress) return;
    // Carries no paxRef, because the address is meant for all entries. It takes what is in the
    // form now, even if it was not saved before.
    dispatch(updateAllSubmitRequestPassengers({ firstNightAddress }));
    const message = t("general:msg_applied_to_all");
    // The screen stays open after this action, so the banner is what confirms it.
    dispatch(uiSlice.actions.queueBannerNotification({ message }));
  };

  const save = () => {
    const firstNightAddress = getCheckedAddress();
    const bookingRef = entry?.bookingReference.reference;
    // The reference is needed to return to the entry screen, so without it nothing is stored
    // either.
    if (!firstNightAddress || !bookingRef) return;
    // Sends only the key and the address; the passenger's other data is not part of this form.
    dispatch(updateSubmitRequestPassenger({ paxRef: { paxIndex }, firstNightAddress }));
    // Goes back to the entry screen in the stack instead of opening another one on top.
    navigation.popTo(StackScreen.ApisEntry, { bookingRef });
  };

  // The keys of the fields contain the journey cause: going from hotel to resident turns "hotel
  // city" into "resident city", so React mounts a new field instead of reusing the old one. State
  // is chosen from a list and all other fields are typed. The button for all passengers needs a
  // chosen cause and at least two entries.
  return (
    <Container style={styles.page}>
      <KeyboardAwareScrollView contentContainerStyle={[styles.content, styles.fields]}>
        <RefusalContext value={refusal}>
          <PickerSelect
            label={t("apis:journeyCause")}
            items={journeyCauseOptions.map(({ value, label }) => ({ value, label: t(label) }))}
            value={address.journeyCause}
            onValueChange={resetDataToJourneyCause}
            error={errors.journeyCause}
            identityTag="apis:journeyCause"
          />
          {inputs.map(({ key, label, typing }) =>
            key === "state" ? (
              <ListSelect
                key={`${address.journeyCause} ${key}`}
                label={t(label)}
                placeholder={t("general:please_select")}
                searchableContent={states}
                value={address[key]}
                onSelect={(code) => updateFirstNightAddress(key, code)}
                error={errors[key]}
              />
            ) : (
              <TextInput
                key={`${address.journeyCause} ${key}`}
                autoComplete="off"
                {...typing}
                label={t(label)}
                value={address[key]}
                onChangeText={(text) => updateFirstNightAddress(key, text)}
                error={errors[key]}
              />
            ),
          )}
        </RefusalContext>
        <View style={styles.buttons}>
          {address.journeyCause && (entry?.informations.length ?? 0) > 1 && (
            <ButtonWithClickLogging
              type="secondary"
              label={t("general:apply_to_all")}
              identityTag="general:apply_to_all"
              onPress={applyToAll}
            />
          )}
          <ButtonWithClickLogging
            type="primary"
            label={t("general:continue")}
            identityTag="general:continue"
            onPress={save}
          />
        </View>
      </KeyboardAwareScrollView>
    </Container>
  );
};

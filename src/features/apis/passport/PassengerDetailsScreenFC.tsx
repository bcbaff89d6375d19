/*
 * Shows the passport form of one passenger and writes the result into the entry in the store. The
 * stored data of the passenger are the form's starting values; from then on the form holds its own
 * copy until the button is pressed. A press tidies and checks all fields, and either marks the
 * errors or updates the store and moves on. The next screen is the address form for passengers
 * whose flight asks for an address, and otherwise the entry screen of the booking.
 */
import { addMonths } from "date-fns/addMonths";
import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import {
  dateOnlyToDateObjectAtDeviceLocalMidnight,
  deviceLocalDateToDateOnly,
  isBefore,
} from "@/common/dates";
import { selectPassengerByBookingRefAndPaxIndex } from "@/features/bookings/shared";
import { useResourceBundleAsSortedObject } from "@/i18n/useResourceBundleAsSortedObject";
import { StackScreen } from "@/navigation/routeNames";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { Banner } from "@/ui/components/Banner";
import { Button } from "@/ui/components/Button";
import { Container } from "@/ui/components/Container";
import { RefusalContext } from "@/ui/components/InputHolder";
import { KeyboardAwareScrollView } from "@/ui/components/KeyboardAwareScrollView";
import { Text } from "@/ui/components/Text";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { createFormPageStyles } from "@/ui/forms/createFormPageStyles";
import { useRefusal } from "@/ui/forms/useRefusal";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { apisSlice } from "../apisSlice";
import { selectPersonalApisDataByIndex } from "../selectPersonalApisDataByIndex";
import { PassengerDetailInput } from "./PassengerDetailInput";
import { isTypeTextInput, passengerDetailInputs } from "./passengerDetailInputs";
import { usePassengerDetailsForm } from "./usePassengerDetailsForm";

interface PassengerDetailsScreenProps {
  route: AppRoute<typeof StackScreen.ApisPassengerDetails>;
}

/**
 * Counted from the departure, not from today.
 */
const MONTHS_THAT_COUNTRIES_ASK_FOR = 6;

/**
 * Decides on the warning above the expiry date, which doesn't keep anybody from saving. With a
 * departure on 10 March the wanted date is 10 September: a passport that expires in August gets
 * the warning, one that expires in October doesn't. Without either date there is nothing to
 * compare and no warning.
 */
const expiresSoon = (expiryDate: string | undefined, departureDate: string | undefined) => {
  if (!expiryDate || !departureDate) return false;
  // The way to a Date and back uses the device's time zone both times, so the calendar day doesn't
  // shift.
  const departure = dateOnlyToDateObjectAtDeviceLocalMidnight(departureDate);
  const wanted = addMonths(departure, MONTHS_THAT_COUNTRIES_ASK_FOR);
  return isBefore(expiryDate, deviceLocalDateToDateOnly(wanted));
};

/** The passport data of one passenger. */
export const PassengerDetailsScreenFC = ({ route }: PassengerDetailsScreenProps) => {
  const { paxIndex, bookingRef } = route.params;
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createFormPageStyles);
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { refusal, refuse } = useRefusal();
  const countries = useResourceBundleAsSortedObject({ namespace: "countries" });
  // Undefined if the store has no entry for this index; the form then starts empty.
  const stored = useAppSelector((state) => selectPersonalApisDataByIndex(state, paxIndex));
  // Taken from the entry rather than from the booking, so it is the date that will be submitted.
  const departureDate = useAppSelector(({ apis }) => apis.submitRequest.data?.departureDate);
  // The factory is called again when the booking or the index changes, not on each render, so
  // useAppSelector keeps the same selector in between.
  const passenger = useAppSelector(
    useMemo(
      () => selectPassengerByBookingRefAndPaxIndex(bookingRef, paxIndex),
      [bookingRef, paxIndex],
    ),
  );
  // Read on the first render alone, because the hook passes it to useState. Later changes in the
  // store don't reach the open form.
  const { values, errors, updatePaxDetails, onTextInputBlur, check } = usePassengerDetailsForm(
    stored ?? {},
  );
  const needsAddress = passenger?.isDoca;

  // Works with what check returns, not with values and errors from this render: those still hold
  // the state before tidying.
  const save = () => {
    const checked = check();
    // The form has already set the errors at this point, so the fields show their messages while
    // refuse signals the failed attempt. Nothing is stored.
    if (Object.keys(checked.errors).length > 0) return refuse();

    // The address has a form of its own, which may have stored another one since this one was opened.
    const { firstNightAddress: _, ...details } = checked.values;
    // paxRef comes after the details, so the passenger of the route decides which entry is meant,
    // even if the form started empty.
    dispatch(apisSlice.actions.updateSubmitRequestPassenger({ ...details, paxRef: { paxIndex } }));
    // The address screen is told the index alone and finds the rest in the store, so the update
    // has to be dispatched before.
    if (needsAddress) navigation.navigate(StackScreen.ApisFirstDestinationAddress, { paxIndex });
    else navigation.popTo(StackScreen.ApisEntry, { bookingRef });
  };

  // Depends on the form's current values, so the row comes and goes as soon as another country of
  // residence is chosen. The row is optional, so while hidden it can't block saving with an error
  // that nobody sees.
  const rows = passengerDetailInputs.filter(
    ({ key }) => key !== "redressNumber" || values.residenceCountry === "US",
  );

  // Rows are keyed by their label because dividers have no key of their own. The expiry warning
  // sits in the same view as its input, directly above it. The button's tag stays the same
  // whichever of the two labels it shows.
  return (
    <Container style={styles.page}>
      <KeyboardAwareScrollView contentContainerStyle={[styles.content, styles.fields]}>
        <View style={styles.banner}>
          <Banner
            title={t("apis:pax_details_title")}
            description={t("apis:pax_details_description")}
          />
        </View>
        <RefusalContext value={refusal}>
          {rows.map((row) =>
            isTypeTextInput(row) ? (
              <View key={row.label} style={styles.fields}>
                {row.key === "travelDocumentExpirationDate" &&
                  expiresSoon(values[row.key], departureDate) && (
                    <View style={styles.banner}>
                      <Banner status="warning" description={t("general:msg_passport_expires")} />
                    </View>
                  )}
                <PassengerDetailInput
                  row={row}
                  value={values[row.key]}
                  error={errors[row.key]}
                  departureDate={departureDate}
                  countries={countries}
                  onChange={(value) => updatePaxDetails(row.key, value)}
                  onBlur={() => onTextInputBlur(row.key)}
                />
              </View>
            ) : (
              <Text
                key={row.label}
                role="heading"
                categoryIOS={TextCategoryIOS.SubheadlineBold}
                categoryAndroid={TextCategoryAndroid.TitleMedium}
              >
                {t(row.label)}
              </Text>
            ),
          )}
        </RefusalContext>
        <Button
          type="primary"
          label={t(needsAddress ? "general:continue" : "general:submit")}
          identityTag="general:continue|general:submit"
          onPress={save}
        />
      </KeyboardAwareScrollView>
    </Container>
  );
};

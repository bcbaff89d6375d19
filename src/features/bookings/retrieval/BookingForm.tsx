/*
 * Shows the form that finds a booking by last name, code and departure date, with an optional tour
 * operator. Entries and their errors live in the form fields; submitting runs them through the
 * schema, writes the result back and hands only valid data to the retrieval hook, which searches
 * and navigates. The banner shows the hook's failure, whereas the button's loading state comes
 * from the store.
 */
import { subMonths } from "date-fns/subMonths";
import { type ComponentRef, useEffect, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { type ScrollView, View } from "react-native";
import { deviceLocalDateToDateOnly } from "@/common/dates";
import { handleSafeParseResult } from "@/common/forms";
import { useFormFields } from "@/common/hooks/useFormFields";
import { ModalScreen } from "@/navigation/routeNames";
import { ButtonName } from "@/services/platform/analytics";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { Banner } from "@/ui/components/Banner";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { DatePicker } from "@/ui/components/DatePicker";
import { RefusalContext } from "@/ui/components/InputHolder";
import { KeyboardAwareScrollView } from "@/ui/components/KeyboardAwareScrollView";
import { ListSelect } from "@/ui/components/ListSelect";
import { Spacer } from "@/ui/components/Spacer";
import { TextInput } from "@/ui/components/TextInput";
import { getTestIDforComponent } from "@/ui/design-system/testIdentifiers";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { createFormPageStyles } from "@/ui/forms/createFormPageStyles";
import { useRefusal } from "@/ui/forms/useRefusal";
import { ErrorViewSize, SomethingWentWrong } from "@/ui/navigation/SomethingWentWrong";
import { bookingsSlice } from "../bookingsSlice";
import { type BookingFormFields, bookingFormSchema } from "./bookingFormSchema";
import { NO_TOUR_OPERATOR } from "./selectTourOperators";
import { useBookingRetrieval } from "./useBookingRetrieval";
import { useFailureText } from "./useFailureText";
import { useTourOperators } from "./useTourOperators";

/**
 * The operator starts at the entry for none, so a passenger who skips the list has made a valid
 * choice.
 */
const initialForm: BookingFormFields = {
  lastName: { value: "" },
  bookingRef: { value: "" },
  deptDate: { value: "" },
  tourOperator: { value: NO_TOUR_OPERATOR },
};

const getTestID = (type: "text" | "input" | "datePicker" | "button", testID: string) =>
  getTestIDforComponent({ screenName: ModalScreen.BookingRetrieval, type, testID });

/**
 * One calendar month back from today on the device. A day missing in the shorter month becomes its
 * last one: 31 March gives the end of February.
 */
const getEarliestDeparture = () => deviceLocalDateToDateOnly(subMonths(new Date(), 1));

export const BookingForm = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const styles = useThemeAwareObject(createFormPageStyles);
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  const isFetching = useAppSelector(({ bookings }) => bookings.isFetchingSingle);
  // The function is passed uncalled, so React runs it for the first render only and the limit
  // stays the same while the form is open, even past midnight.
  const [earliestDeparture] = useState(getEarliestDeparture);
  const { tourOperators, loadFailure } = useTourOperators();
  const { fields, setFields, change } = useFormFields(initialForm);
  const { lastName, bookingRef, deptDate, tourOperator } = fields;
  // The hook needs the loaded list, because the form holds only the place of an operator in it,
  // not its code.
  const { failure, retrieve } = useBookingRetrieval(tourOperators);
  const failureText = useFailureText(failure);
  const { refusal, refuse } = useRefusal();

  // Runs when the form opens and clears an error that earlier loading left in the store.
  useEffect(() => {
    dispatch(bookingsSlice.actions.resetError());
  }, [dispatch]);

  // The banner stands above the fields and the button below them, so after a failed search the
  // banner may be out of view. Each failed attempt makes a new failure object, so the same message
  // twice in a row scrolls up twice.
  useEffect(() => {
    if (failure) scrollView.current?.scrollTo({ y: 0 });
  }, [failure]);

  // The fields get the outcome before anything is sent, so errors appear at once. The search uses
  // result.data rather than the raw entries: a code typed as " VUVOZ8 " is sent as "VUVOZ8".
  // Invalid entries only trigger a refusal, which reaches the inputs through RefusalContext.
  const submit = async () => {
    const result = bookingFormSchema.safeParse(fields);
    handleSafeParseResult(result, setFields, true);
    if (result.success) await retrieve(result.data);
    else refuse();
  };

  // An empty date goes to the picker as undefined, not as an empty string. Its error is the key
  // date.departure, which is translated here with the validation prefix, while the two text inputs
  // get their messages as they are. When the operators can't be loaded, the notice appears below
  // the list and the rest of the form stays usable, as the operator is optional.
  return (
    <KeyboardAwareScrollView ref={scrollView} contentContainerStyle={styles.content}>
      {failureText && (
        <>
          <View style={styles.banner}>
            <Banner
              status="warning"
              description={failureText}
              testID={getTestID("text", "errorBookingRetrieval")}
            />
          </View>
          <Spacer />
        </>
      )}
      <RefusalContext value={refusal}>
        <TextInput
          label={t("general:last_name")}
          value={lastName.value}
          onChangeText={(text) => change({ lastName: text })}
          error={lastName.error}
          autoComplete="family-name"
          identityTag="last_name"
          testID={getTestID("input", "lastName")}
        />
        <Spacer />
        <TextInput
          label={t("general:booking_ref")}
          hint={t("general:booking_reference_hint")}
          value={bookingRef.value}
          onChangeText={(text) => change({ bookingRef: text })}
          error={bookingRef.error}
          autoCapitalize="characters"
          autoComplete="off"
          selectTextOnFocus
          identityTag="booking_ref"
          testID={getTestID("input", "bookingRef")}
        />
        <Spacer />
        <DatePicker
          label={t("general:dept_date")}
          initialDate={deptDate.value || undefined}
          minimumDate={earliestDeparture}
          onDateChange={(date) => change({ deptDate: date })}
          error={deptDate.error && t(`validation:${deptDate.error}`)}
          identityTag="dept_date"
          testID={getTestID("datePicker", "departureDate")}
        />
        <Spacer />
        <ListSelect
          label={t("general:optional_value", { value: t("general:tour_operator") })}
          searchableContent={tourOperators}
          value={tourOperator.value}
          onSelect={(code) => change({ tourOperator: code })}
          identityTag="optional_value"
        />
      </RefusalContext>
      {loadFailure && (
        <>
          <Spacer />
          <View style={styles.banner}>
            <SomethingWentWrong size={ErrorViewSize.Small} {...loadFailure} />
          </View>
        </>
      )}
      <Spacer size="gapXxl" />
      <ButtonWithClickLogging
        type="primary"
        name={ButtonName.FIND_FLIGHT}
        label={t("general:find_flight")}
        rightIcon="MagnifyingGlassSearchOutline"
        isLoading={isFetching}
        onPress={submit}
        identityTag="find_flight"
        testID={getTestID("button", "findFlight")}
      />
    </KeyboardAwareScrollView>
  );
};

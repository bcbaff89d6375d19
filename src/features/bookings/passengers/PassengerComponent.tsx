/*
 * Shows one passenger of a booking with avatar, name and the buttons that apply right now. Each
 * button has its own condition, drawn from the passenger, the booking, the clock or the props, so
 * several may appear together or none. Adding passenger information is the one press that
 * navigates from here; the others are handed to the parent.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { owesPassengerInformation } from "@/features/apis/shared";
import type { BoardingPassStorePassenger } from "@/features/boarding-passes";
import { StackScreen } from "@/navigation/routeNames";
import { ButtonName } from "@/services/platform/analytics";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { Container } from "@/ui/components/Container";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { getCheckInTimeWindow } from "../flight-rules/checkInWindow";
import { toInstant, wholeHoursUntil } from "../flight-rules/instants";
import { type BookingPax, Salutation } from "../records/BookingPax";
import type { BookingSummary } from "../records/BookingSummary";
import { getDisplayName, type SalutationTexts } from "./getDisplayName";
import { PaxAvatar } from "./PaxAvatar";

interface PassengerComponentProps {
  passenger: BookingPax;
  booking: BookingSummary;
  /**
   * Passed on to `getDisplayName`, which consults it for salutations other than infant and child.
   */
  salutationsFormattedDictionary: SalutationTexts;
  /**
   * One answer for the whole booking; the passenger's own salutation is checked in addition.
   */
  nextLegCanCheckin: boolean;
  /** Those of the booking that are still of use. */
  boardingPasses: readonly BoardingPassStorePassenger[];
  /** Of any passenger of the booking. */
  didEnterContactDetails: boolean;
  /**
   * Typed without arguments, like the two below: the parent isn't told which passenger was
   * pressed.
   */
  onContactDataPress: () => void;
  onCheckInPress: () => void;
  onBoardingPassPress: () => void;
}

const createStyles = ({ colors: { content } }: StyleContext) =>
  StyleSheet.create({
    passenger: {
      // As high as its own content, however high the others are.
      flexGrow: 0,
      flexShrink: 0,
      flexBasis: "auto",
      alignItems: "center",
      backgroundColor: content.inversePrimary,
    },
  });

/** Equal for a passenger of a booking and for whoever a pass was printed for; letter case counts. */
const createBoardingPassSignature = (
  origin: string | null | undefined,
  destination: string | null | undefined,
  bookingReference: string | null | undefined,
  firstName: string | null | undefined,
  lastName: string | null | undefined,
): string => [origin, destination, bookingReference, firstName, lastName].join("-");

/** Only passes between the first journey's two airports count. */
const hasBoardingPass = (
  { firstName, lastName }: BookingPax,
  { origin, destination, alphaNumericRef }: BookingSummary,
  passes: readonly BoardingPassStorePassenger[],
) => {
  // Computed once, then compared with the passes. For Anna Meyer it might read
  // "FRA-PMI-ABC123-Anna-Meyer"; a pass for "ANNA" differs, and so does one for the way back,
  // which starts with "PMI-FRA". A null or undefined part becomes an empty text, as `join` does
  // with both.
  const signature = createBoardingPassSignature(
    origin,
    destination,
    alphaNumericRef,
    firstName,
    lastName,
  );
  // The names on the pass stay in `holder`, since `firstName` and `lastName` already mean the
  // passenger here. With no passes at all, `some` gives false and the button stays away.
  return passes.some(
    ({ pass, bookingReference, ...holder }) =>
      signature ===
      createBoardingPassSignature(
        pass.originAirportCode,
        pass.destinationAirportCode,
        bookingReference,
        holder.firstName,
        holder.lastName,
      ),
  );
};

/** A passenger with what can be done for them at this moment. */
export const PassengerComponent = ({
  passenger,
  booking,
  salutationsFormattedDictionary,
  nextLegCanCheckin,
  boardingPasses,
  didEnterContactDetails,
  onContactDataPress,
  onCheckInPress,
  onBoardingPassPress,
}: PassengerComponentProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { navigate } = useAppNavigation();
  const { apisCompleted, salutation } = passenger;

  // The comparison is strict and in whole hours: were the window 30, the button would show with 31
  // hours left and be gone with 30. The clock is read while rendering, so passing time alone
  // doesn't remove the button; the next render does.
  const takesContactDetails =
    wholeHoursUntil(toInstant(booking.departure), new Date()) > getCheckInTimeWindow();
  // Both must hold: the passenger still owes something and the booking lies within the range for
  // it. The button hands on only the booking's reference, so the next screen isn't told which
  // passenger it was pressed for.
  const takesPassengerInformation =
    owesPassengerInformation(passenger) && booking.withinApisCheckRange;

  // The optional parts bring their own `Spacer`, so one that is missing leaves no gap behind. For
  // the contact button, logged name and label are chosen as a pair, which keeps the click log in
  // step with what was on the screen.
  return (
    <Container style={styles.passenger}>
      <PaxAvatar firstName={passenger.firstName} lastName={passenger.lastName} />
      <Spacer />
      <Text center>{getDisplayName(passenger, salutationsFormattedDictionary)}</Text>
      {takesContactDetails && (
        <>
          <Spacer />
          <ButtonWithClickLogging
            type="primary"
            {...(didEnterContactDetails
              ? { name: ButtonName.CONTACT_DATA_CHANGE, label: t("general:change_contact_data") }
              : { name: ButtonName.CONTACT_DATA_ENTER, label: t("general:enter_contact_data") })}
            identityTag="change_contact_data|enter_contact_data"
            onPress={onContactDataPress}
          />
        </>
      )}
      {apisCompleted && (
        <>
          <Spacer />
          <Text center>{t("general:apis_completed")}</Text>
        </>
      )}
      {takesPassengerInformation && (
        <>
          <Spacer />
          <ButtonWithClickLogging
            type="primary"
            name={ButtonName.ADD_APIS}
            label={t("general:add_apis")}
            identityTag="add_apis"
            onPress={() => navigate(StackScreen.ApisEntry, { bookingRef: booking.bookingRef })}
          />
        </>
      )}
      {nextLegCanCheckin && salutation !== Salutation.Inf && (
        <>
          <Spacer />
          <ButtonWithClickLogging
            type="primary"
            name={ButtonName.PASSENGER_CHECKIN}
            label={t("general:msg_checkin")}
            identityTag="msg_checkin"
            onPress={onCheckInPress}
          />
        </>
      )}
      {booking.withinBoardingPassAvailable &&
        hasBoardingPass(passenger, booking, boardingPasses) && (
          <>
            <Spacer />
            <ButtonWithClickLogging
              type="primary"
              name={ButtonName.PASSENGER_BOARDING_PASS}
              label={t("general:boarding_Pass")}
              identityTag="boarding_Pass"
              onPress={onBoardingPassPress}
            />
          </>
        )}
    </Container>
  );
};

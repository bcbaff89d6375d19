import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import {
  type FlightOfPass,
  getFlightKey,
  selectHasBoardingPassesByBookingReferenceAndLeg,
} from "@/features/boarding-passes/shared";
import { ModalScreen } from "@/navigation/routeNames";
import { ButtonName } from "@/services/platform/analytics";
import { logError } from "@/services/platform/logging";
import { useAppSelector } from "@/state/hooks";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { Spacer } from "@/ui/components/Spacer";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { type LegToCheckIn, useOciRedirection } from "./useOciRedirection";

interface CheckInAndBoardingPassButtonsProps {
  bookingRef: string;
  alphaNumericRef: string;
  leg: (LegToCheckIn & FlightOfPass) | undefined;
  /** Passenger information is still owed for the booking. */
  apisRequired: boolean;
  checkedIn: boolean;
  showSpacer?: boolean;
}

/** What a passenger can do for the next flight. */
export const CheckInAndBoardingPassButtons = ({
  bookingRef,
  alphaNumericRef,
  leg,
  apisRequired,
  checkedIn,
  showSpacer = false,
}: CheckInAndBoardingPassButtonsProps) => {
  const { t } = useTranslation();
  const { error, isLoading, redirect, canCheckIn } = useOciRedirection(bookingRef);

  const navigation = useAppNavigation();
  const hasPasses = useAppSelector((state) =>
    selectHasBoardingPassesByBookingReferenceAndLeg(state, alphaNumericRef, leg),
  );

  useEffect(() => {
    if (error) {
      logError({ functionName: "CheckInAndBoardingPassButtons>getOciRedirection", error });
    }
  }, [error]);

  if (!leg) return null;
  const isCheckInOffered = !isLoading && canCheckIn(leg, apisRequired);
  return (
    <>
      {hasPasses && (
        <ButtonWithClickLogging
          type="primary"
          name={ButtonName.BOARDING_PASS_SHOW}
          label={t("general:title_boarding_passes")}
          identityTag="title_boarding_passes"
          onPress={() =>
            navigation.navigate(ModalScreen.BoardingPasses, {
              bookingRef: alphaNumericRef,
              flightKey: getFlightKey(leg),
            })
          }
        />
      )}
      {hasPasses && isCheckInOffered && <Spacer />}
      {isCheckInOffered && (
        <ButtonWithClickLogging
          name={ButtonName.CHECKIN}
          label={t(checkedIn ? "general:msg_edit_checkin" : "general:msg_checkin")}
          identityTag="msg_edit_checkin|msg_checkin"
          onPress={() => redirect(alphaNumericRef)}
        />
      )}
      {showSpacer && <Spacer />}
    </>
  );
};

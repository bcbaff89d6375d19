import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { ButtonName } from "@/services/platform/analytics";
import { logError } from "@/services/platform/logging";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { Spacer } from "@/ui/components/Spacer";
import { type LegToCheckIn, useOciRedirection } from "./useOciRedirection";

interface CheckInAndBoardingPassButtonsProps {
  bookingRef: string;
  alphaNumericRef: string;
  leg: LegToCheckIn | undefined;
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

  useEffect(() => {
    if (error) {
      logError({ functionName: "CheckInAndBoardingPassButtons>getOciRedirection", error });
    }
  }, [error]);

  if (!leg) return null;
  return (
    <>
      {!isLoading && canCheckIn(leg, apisRequired) && (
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

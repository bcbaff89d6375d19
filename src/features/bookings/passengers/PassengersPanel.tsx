import { Fragment, useEffect, useMemo } from "react";
import { apisRequiredForBooking } from "@/features/apis/shared";
import type { BoardingPassStorePassenger } from "@/features/boarding-passes";
import { selectBoardingPassesByBookingReference } from "@/features/boarding-passes/shared";
import { useOciRedirection } from "@/features/check-in/shared";
import { useResourceBundleAsSortedObject } from "@/i18n/useResourceBundleAsSortedObject";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import { logError } from "@/services/platform/logging";
import { useAppSelector } from "@/state/hooks";
import { Separator } from "@/ui/components/Separator";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { summariseBooking } from "../flight-rules/summariseBooking";
import type { BookingDetails } from "../records/BookingDetails";
import { didEnterContactDetails } from "../records/contactDetails";
import { PassengerComponent } from "./PassengerComponent";

const NO_PASSES: BoardingPassStorePassenger[] = [];

/** The face with everybody on the booking. */
export const PassengersPanel = ({ booking }: { booking: BookingDetails }) => {
  const { navigate } = useAppNavigation();
  const salutations = useResourceBundleAsSortedObject({ namespace: "salutations" });
  const summary = useMemo(() => summariseBooking(booking), [booking]);
  const { error, redirect, canCheckIn } = useOciRedirection(booking.reference.reference);

  const boardingPasses = useAppSelector((state) =>
    summary ? selectBoardingPassesByBookingReference(state, summary.alphaNumericRef) : NO_PASSES,
  );

  useEffect(() => {
    if (error) logError({ functionName: "PassengersPanel>getOciRedirection", error });
  }, [error]);

  if (!summary) return null;
  const { bookingRef, alphaNumericRef } = summary;
  const nextLegCanCheckin = canCheckIn(summary.nextSegmentToFly, apisRequiredForBooking(booking));

  return booking.paxes.map((passenger, index) => (
    <Fragment key={passenger.paxId ?? index}>
      {index > 0 && <Separator />}
      <PassengerComponent
        passenger={passenger}
        booking={summary}
        salutationsFormattedDictionary={salutations}
        nextLegCanCheckin={nextLegCanCheckin}
        boardingPasses={boardingPasses}
        didEnterContactDetails={didEnterContactDetails(booking)}
        onContactDataPress={() => navigate(StackScreen.ApisContactDetail, { bookingRef })}
        onCheckInPress={() => redirect(bookingRef)}
        onBoardingPassPress={() =>
          navigate(ModalScreen.BoardingPasses, { bookingRef: alphaNumericRef })
        }
      />
    </Fragment>
  ));
};

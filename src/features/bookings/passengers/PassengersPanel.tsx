/*
 * Lists everyone on a booking, with a line between neighbours, and supplies each
 * `PassengerComponent` with the same booking-wide facts and handlers. Salutations, stored boarding
 * passes and the answer on check-in for the next leg are worked out once for all of them. The
 * presses lead to the contact details, to check-in or to the boarding passes.
 */
import { Fragment, useEffect } from "react";
import { apisRequiredForBooking } from "@/features/apis/shared";
import { selectBoardingPassesByBookingReference } from "@/features/boarding-passes/shared";
import { useOciRedirection } from "@/features/check-in/shared";
import { useResourceBundleAsSortedObject } from "@/i18n/useResourceBundleAsSortedObject";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import { logError } from "@/services/platform/logging";
import { useAppSelector } from "@/state/hooks";
import { Separator } from "@/ui/components/Separator";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import type { BookingDetails } from "../records/BookingDetails";
import type { BookingSummary } from "../records/BookingSummary";
import { didEnterContactDetails } from "../records/contactDetails";
import { PassengerComponent } from "./PassengerComponent";

interface PassengersPanelProps {
  booking: BookingDetails;
  summary: BookingSummary;
}

/** The face with everybody on the booking. */
export const PassengersPanel = ({ booking, summary }: PassengersPanelProps) => {
  const { navigate } = useAppNavigation();
  const salutations = useResourceBundleAsSortedObject({ namespace: "salutations" });
  const { error, redirect, canCheckIn } = useOciRedirection(booking.reference.reference);

  // Two references with separate uses: `bookingRef` leads to the contact details and to check-in,
  // while `alphaNumericRef` finds the boarding passes, both in the store and on their screen,
  // which receives it under the name `bookingRef`.
  const { bookingRef, alphaNumericRef } = summary;
  const boardingPasses = useAppSelector((state) =>
    selectBoardingPassesByBookingReference(state, alphaNumericRef),
  );

  // In an effect, so that an error is logged when it changes and not on each render. The
  // passengers are shown regardless.
  useEffect(() => {
    if (error) logError({ functionName: "PassengersPanel>getOciRedirection", error });
  }, [error]);

  const nextLegCanCheckin = canCheckIn(summary.nextSegmentToFly, apisRequiredForBooking(booking));

  // The index serves as key only where `paxId` is null or missing. Three passengers get two
  // separators, as the first has none above it.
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

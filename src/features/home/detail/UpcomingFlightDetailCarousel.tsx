/*
 * Shows the flights of one booking as a row of cards to swipe through. What holds for the booking
 * as a whole is worked out once per render and spread into every card, so that cards differ only
 * in their leg.
 */
import { differenceInHours } from "date-fns/differenceInHours";
import { useMemo } from "react";
import { apisRequiredForBooking } from "@/features/apis/shared";
import {
  type BookingDetails,
  getBookingAlphaNumericRef,
  getCheckInTimeWindow,
  getFlightJourneys,
  getLegsFromBooking,
  isLanded,
} from "@/features/bookings";
import { didEnterContactDetails } from "@/features/bookings/shared";
import { Carousel } from "@/ui/components/Carousel";
import { UpcomingFlightDetailCard } from "./UpcomingFlightDetailCard";

/** Contact details are taken until the check-in for the booking's first journey opens. */
const isTimeForContactData = (booking: BookingDetails) => {
  const [journey] = getFlightJourneys(booking);
  // A booking without journeys gets no button. differenceInHours drops the minutes, so whole hours
  // are compared: with a window of 30, a departure in 30 h 59 min counts as 30 and is no longer
  // greater.
  return (
    journey !== undefined &&
    differenceInHours(journey.departure, Date.now()) > getCheckInTimeWindow()
  );
};

/** The next journey from two days ahead, a card for each of the booking's flights. */
export const UpcomingFlightDetailCarousel = ({ booking }: { booking: BookingDetails }) => {
  const legs = useMemo(() => getLegsFromBooking(booking), [booking]);
  const bookingRef = booking.reference.reference;
  const ofBooking = {
    booking,
    bookingRef,
    alphaNumericRef: getBookingAlphaNumericRef(booking) || bookingRef,
    apisRequired: apisRequiredForBooking(booking),
    didEnterContactDetails: didEnterContactDetails(booking),
    showContactDataButton: isTimeForContactData(booking),
  };

  // The carousel opens at the first leg that hasn't landed. Once all have, findIndex gives -1,
  // which Math.max turns into the first card.
  return (
    <Carousel
      data={legs}
      activeIndex={Math.max(
        0,
        legs.findIndex((leg) => !isLanded(leg)),
      )}
      renderItem={({ item }) => <UpcomingFlightDetailCard {...ofBooking} leg={item} />}
    />
  );
};

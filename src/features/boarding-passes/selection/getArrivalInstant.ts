import { enUS } from "date-fns/locale/en-US";
import { parse } from "date-fns/parse";
import { STANDARD_CHECKIN_DATE_FORMAT, STANDARD_TIME_FORMAT } from "@/common/dateFormats";
import type { BookingDetails } from "@/features/bookings";
import { getFlightJourneys, getFlightName } from "@/features/bookings/shared";
import type { PassData } from "../BoardingPassStorePassenger";
import { getPassDate } from "./getPassDate";

const ARRIVAL_FORMAT = `${STANDARD_CHECKIN_DATE_FORMAT} ${STANDARD_TIME_FORMAT}`;

const getBookedArrival = (pass: PassData, booking: BookingDetails | undefined): number => {
  const segment = getFlightJourneys(booking)
    .flatMap(({ segments }) => segments)
    .find(
      (one) =>
        getFlightName(one) === pass.flight &&
        one.origin === pass.originAirportCode &&
        getPassDate(one.departure) === pass.departureDate,
    );
  const instants = [segment?.arrival, segment?.legs.at(-1)?.estimatedArrivalTime]
    .map((time) => Date.parse(time ?? ""))
    .filter(Number.isFinite);
  return instants.length > 0 ? Math.max(...instants) : Number.NaN;
};

/**
 * When the flight of a pass lands; NaN when nothing tells. The pass itself has only the clock at the
 * destination, which has to be read in the device's zone, so its booking is asked first.
 */
export const getArrivalInstant = (pass: PassData, booking: BookingDetails | undefined): number =>
  getBookedArrival(pass, booking) ||
  parse(`${pass.arrivalDate} ${pass.arrivalTime}`, ARRIVAL_FORMAT, 0, { locale: enUS }).getTime();

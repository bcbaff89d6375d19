/*
 * Turns the flat schedule of a flight into the items of its timeline. A schedule element knows
 * only its own airport and time, so each flight takes its destination and arrival from the element
 * after it. Order therefore matters: sorting or filtering the schedule beforehand would give
 * flights the wrong end.
 */
import { FlightVacancyOptionalFields } from "@/services/backend/flight-offer/enumerations";
import type {
  FlightOfferSegment,
  ScheduleElement,
} from "@/services/backend/flight-offer/vacancyRecords";

/** For the details of a flight and for its fares, which so share one answer. */
export const optionalFlightVacancyFields: FlightVacancyOptionalFields[] = [
  FlightVacancyOptionalFields.$scheduleDetails,
  FlightVacancyOptionalFields.$flightDetails,
];

export const FlightDetailListItemType = {
  FLIGHT: "FLIGHT",
  STOPOVER: "STOPOVER",
  ARRIVAL: "ARRIVAL",
} as const;

type Designator = Pick<FlightOfferSegment, "carrierId" | "flightNumber"> &
  Partial<
    Pick<FlightOfferSegment, "operatingCarrierId" | "operatingFlightNumber" | "aircraftOwner">
  >;

/** One flight as the timeline shows it. Times carry the airport's own clock. */
export interface TimelineFlight {
  departure: string;
  /**
   * Absent, like destinationId, when no element follows the flight in the schedule.
   */
  arrival?: string;
  originId: string;
  destinationId?: string;
  stops?: number;
  designators?: Designator[];
}

export type FlightDetailListItem =
  | { type: "FLIGHT"; flight: TimelineFlight & { id: string } }
  | { type: "STOPOVER"; stopover: { duration: string; airportId: string } };

const listDesignators = (element: ScheduleElement): Designator[] => {
  const { carrierId, flightNumber } = element;
  // Both carrier and number are needed; with either missing the flight gets an empty list rather
  // than half a designator.
  if (!carrierId || !flightNumber) return [];
  const { operatingCarrierId, operatingFlightNumber, aircraftOwner } = element;
  return [{ carrierId, flightNumber, operatingCarrierId, operatingFlightNumber, aircraftOwner }];
};

/** A flight lands where and when the next element begins. */
export const mapScheduleToFlightDetailListItems = (
  schedule: ScheduleElement[] = [],
): FlightDetailListItem[] =>
  schedule.flatMap((element, index): FlightDetailListItem[] => {
    const { type, airportId, time, duration = "" } = element;
    if (type === FlightDetailListItemType.STOPOVER) {
      return [{ type, stopover: { duration, airportId } }];
    }
    // An arrival adds no item of its own, as the flight before it has already read its airport and
    // time.
    if (type !== FlightDetailListItemType.FLIGHT) return [];
    // May be a stopover or the arrival. For FRA, then a stopover in PUJ at 12:00, the flight lands
    // in PUJ at 12:00.
    const next = schedule[index + 1];
    const flight = {
      id: airportId,
      departure: time,
      arrival: next?.time,
      originId: airportId,
      destinationId: next?.airportId,
      designators: listDesignators(element),
    };
    return [{ type, flight }];
  });

/*
 * Draws the flights out of a vacancy's schedule and tells whether one of them bears a foreign
 * carrier's designator.
 */
import { SKARVO_CARRIER_ID } from "@/common/constants";
import type { FlightVacancy } from "@/services/backend/flight-offer/vacancyRecords";
import { mapScheduleToFlightDetailListItems } from "../vacancies/flightSchedule";

export const listFlights = ({ schedule }: Pick<FlightVacancy, "schedule">) =>
  mapScheduleToFlightDetailListItems(schedule).flatMap((item) =>
    item.type === "FLIGHT" ? [item.flight] : [],
  );

/**
 * One foreign designator among several is enough; a flight without designators yields false.
 */
export const isPartnerFlight = ({ designators = [] }: ReturnType<typeof listFlights>[number]) =>
  designators.some(({ carrierId }) => carrierId !== SKARVO_CARRIER_ID);

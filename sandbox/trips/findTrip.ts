import type { Trip } from "./Trip";

const isSameText = (a: string, b = "") =>
  a.localeCompare(b.trim(), "de", { sensitivity: "accent" }) === 0;

interface Search {
  /** The booking number or the reservation code. */
  reference?: string;
  lastName?: string;
}

/** As a passenger would ask for it: any letter case, the name of anyone on board. */
export const findTrip = (trips: Trip[], { reference, lastName }: Search) =>
  trips.find(
    ({ bookingCode, recordLocator, passengers }) =>
      [bookingCode, recordLocator].some((own) => isSameText(own, reference)) &&
      passengers.some((passenger) => isSameText(passenger.lastName, lastName)),
  );

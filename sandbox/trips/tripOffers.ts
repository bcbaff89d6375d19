/*
 * Reduces trips to the details that add them to the app, taking the name from the first passenger
 * and the date from the first flight.
 */
import { buildTrips } from "./buildTrips";
import type { Trip } from "./Trip";

/** What a person types into the app to add a trip. */
export interface TripOffer {
  name: string;
  about: string;
  bookingCode: string;
  lastName: string;
  departureDate: string;
  tourOperator?: string;
}

export const toTripOffer = (trip: Trip): TripOffer => {
  const { name, about, bookingCode, tourOperator } = trip;
  const [passenger] = trip.passengers;
  const firstFlight = trip.journeys[0]?.[0];
  if (!passenger || !firstFlight) throw new Error(`The trip "${name}" has nobody or no flight.`);
  return {
    name,
    about,
    bookingCode,
    lastName: passenger.lastName,
    departureDate: firstFlight.departure.slice(0, 10),
    ...(tourOperator && { tourOperator }),
  };
};

/**
 * Builds all trips anew, so the dates count from the moment of this call.
 */
export const listTrips = () => buildTrips().map(toTripOffer);

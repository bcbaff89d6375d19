/*
 * Checks what the booking form sends and makes a trip from it and the cart. Travellers and the
 * cart's pax are matched by their place in the list, so both must have the same order and length.
 * The flights come from the first pax alone, looked up by the product ids of its items.
 */
import { randomInt } from "node:crypto";
import { z } from "zod";
import type { Cart, CartPax } from "../../../../src/services/backend/cart/records";
import { findFlightOnSale } from "../../../fares/flightsOnSale";
import { readProductId } from "../../../fares/productId";
import type { Flight, Passenger, Trip } from "../../../trips";

/**
 * Blanks at the ends are cut before the length is checked, so a name of blanks only is refused.
 */
const name = z.string().trim().min(1).max(29);

export const orderSchema = z.strictObject({
  card: z.enum(["accepted", "refused", "lost", "slow"]),
  travellers: z.array(
    z.strictObject({ firstName: name, lastName: name, gender: z.enum(["FEMALE", "MALE"]) }),
  ),
});
export type Order = z.infer<typeof orderSchema>;

/**
 * A product id that can't be read, or a flight no longer on sale, gives an empty journey instead
 * of an error.
 */
const findFlights = ({ productId }: NonNullable<CartPax["items"]>[number]): Flight[] => {
  const fare = readProductId(productId);
  const cabin = fare?.compartmentId as Flight["cabin"];
  const flights = fare ? findFlightOnSale(fare.flightId)?.flights : undefined;
  return (flights ?? []).map((flight) => ({ ...flight, cabin }));
};

/** Everybody in a cart takes the same flights, in the same cabin. */
export const listJourneys = ({ pax = [] }: Cart): Flight[][] =>
  (pax[0]?.items ?? []).map(findFlights);

const createPassenger = (
  { gender, ...names }: Order["travellers"][number],
  paxTypeId = "ADULT",
): Passenger => {
  const adult = gender === "FEMALE" ? "MRS" : "MR";
  // The type of passenger goes before the gender: a girl with the type CHILD gets CHD, not MRS.
  const salutation = paxTypeId === "CHILD" ? "CHD" : paxTypeId === "INFANT" ? "INF" : adult;
  return { ...names, gender, salutation };
};

const LETTERS = "BCDFGHJKLMNPQRSTVWXZ";

/** Codes are drawn, so that apps which remember a booking from before a reset take another one. */
export const createTrip = (cart: Cart, order: Order): Trip => {
  // The upper bound is excluded, so the code has eight digits and starts with 8.
  const bookingCode = String(randomInt(80_000_000, 90_000_000));
  return {
    name: `bought-${bookingCode}`,
    about: "Bought on the booking pages",
    bookingCode,
    recordLocator: Array.from({ length: 6 }, () => LETTERS[randomInt(LETTERS.length)]).join(""),
    isBought: true,
    ...(order.card === "lost" && { peculiarity: "onlyAsServiceBooking" }),
    passengers: order.travellers.map((traveller, place) =>
      createPassenger(traveller, cart.pax?.[place]?.paxTypeId),
    ),
    journeys: listJourneys(cart),
  };
};

/*
 * Describes what one passenger has on a flight: an item for the flight, which contains an item for
 * each of its segments listed. Seats, meals, baggage and eligibilities sit on the segment items,
 * while the booking code sits on the flight item. Both levels have an acceptance state of their
 * own, and nothing here checks that they agree. The flight item also serves as the body of
 * `patchFlightItem`, so a stricter rule would affect writes as well as reads.
 */
import { z } from "zod";

import { CompartmentId } from "../master-data/enumerations";
import { AcceptanceState, BaggageUnit, EligibilityType, SeatType, Tariff } from "./enumerations";

/**
 * `uneligibilityReason` is optional whatever `allowed` says, so a refusal may come without a
 * reason.
 */
const eligibility = z.looseObject({
  eligibilityType: z.enum(EligibilityType),
  allowed: z.boolean(),
  uneligibilityReason: z.string().optional(),
});
export type Eligibility = z.infer<typeof eligibility>;

const baggageAllowanceInfo = z.looseObject({ unit: z.enum(BaggageUnit), amount: z.number() });
export type BaggageAllowanceInfo = z.infer<typeof baggageAllowanceInfo>;

/**
 * The parts may all be missing, so `{}` is valid, but a segment item must still have the object
 * itself.
 */
const baggageAllowance = z.looseObject({
  totalAllowance: baggageAllowanceInfo.optional(),
  fareAllowance: baggageAllowanceInfo.optional(),
  addonAllowance: baggageAllowanceInfo.optional(),
  excessBaggageWaiver: baggageAllowanceInfo.optional(),
});
export type BaggageAllowance = z.infer<typeof baggageAllowance>;

/**
 * The target compartment is required and the original isn't, so a reader can't count on showing
 * both.
 */
const regrade = z.looseObject({
  id: z.string().optional(),
  originalCompartment: z.enum(CompartmentId).optional(),
  targetCompartment: z.enum(CompartmentId),
  legId: z.string().optional(),
  delivered: z.boolean().optional(),
});
export type Regrade = z.infer<typeof regrade>;

/**
 * `seatCode` alone is enough; a seat without a `seatType` is valid, not a standard seat by
 * default.
 */
const seat = z.looseObject({ seatCode: z.string(), seatType: z.enum(SeatType).optional() });
export type Seat = z.infer<typeof seat>;

const overheadBin = z.looseObject({ location: z.string() });
export type OverheadBin = z.infer<typeof overheadBin>;

const meal = z.looseObject({ code: z.string() });
export type Meal = z.infer<typeof meal>;

/**
 * Has its own member beside `seats`, so counting `seats` leaves it out.
 */
const extraSeat = z.looseObject({ seatCode: z.string() });
export type ExtraSeat = z.infer<typeof extraSeat>;

const cabinBaggage = z.looseObject({ code: z.string() });
export type CabinBaggage = z.infer<typeof cabinBaggage>;

/** One passenger on one segment. */
const deliverableSegmentItem = z.looseObject({
  id: z.string(),
  deliverableSegmentId: z.string(),
  compartmentId: z.enum(CompartmentId).optional(),
  tariff: z.enum(Tariff).optional(),
  eligibilities: z.array(eligibility),
  baggageAllowance,
  acceptanceState: z.enum(AcceptanceState),
  bookedOnWaitlist: z.boolean(),
  regrades: z.array(regrade).optional(),
  seats: z.array(seat).optional(),
  overheadBin: overheadBin.optional(),
  meal: meal.optional(),
  extraSeat: extraSeat.optional(),
  cabinBaggage: cabinBaggage.optional(),
});
/**
 * `seats` and `regrades` may be undefined as well as empty, while `eligibilities` is always an
 * array.
 */
export type DeliverableSegmentItem = z.infer<typeof deliverableSegmentItem>;

/** One passenger on one flight: what check-in accepts. */
export const deliverableFlightItem = z.looseObject({
  id: z.string(),
  paxId: z.string(),
  deliverableFlightId: z.string(),
  acceptanceState: z.enum(AcceptanceState),
  deliverableSegments: z.array(deliverableSegmentItem),
  recordLocator: z.string(),
});
export type DeliverableFlightItem = z.infer<typeof deliverableFlightItem>;

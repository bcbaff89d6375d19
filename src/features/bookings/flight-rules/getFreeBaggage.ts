/*
 * Adds up the free baggage that the passengers' details grant on one segment. It also holds the
 * test of whether a detail belongs to a segment, which the collecting of booked extras shares.
 */
import type { BookingSegment } from "../records/BookingJourney";
import type { BaggageAllowance, PaxItemDetail } from "../records/BookingPax";
import { getPaxSegmentDetails } from "../records/getPaxSegmentDetails";
import type { FreeBaggage } from "../records/SegmentExtras";

/** Without the segment's id nothing tells whose details they are. */
export const isOnSegment = (
  { segmentRef }: Pick<PaxItemDetail, "segmentRef">,
  { segmentId }: BookingSegment,
): boolean => Boolean(segmentId) && segmentRef?.segmentId === segmentId;

/**
 * Needs both the carrier's information and a weight other than 0. The mark in the result is set
 * only by an allowance that passes.
 */
const isCounted = (allowance: BaggageAllowance | null | undefined): allowance is BaggageAllowance =>
  Boolean(allowance?.carrierInfoSupplied && allowance.maxWeight);

export function getFreeBaggage(
  segment: BookingSegment,
  paxDetails: readonly PaxItemDetail[],
): FreeBaggage {
  const baggage = { quantity: 0, weightCarryOnKG: 0, weightKG: 0, carrierInfoSupplied: false };
  const allowances = paxDetails
    .flatMap(getPaxSegmentDetails)
    .filter((detail) => isOnSegment(detail, segment))
    .flatMap(({ freeBaggageAllowance }) => freeBaggageAllowance ?? []);

  for (const { freeBaggage, freeCarryOn } of allowances) {
    if (isCounted(freeBaggage)) {
      const pieces = freeBaggage.maxPieces ?? 0;
      // The weight is per piece: two pieces of 23 kg add 46 kg.
      baggage.weightKG += (freeBaggage.maxWeight ?? 0) * pieces;
      baggage.quantity += pieces;
      baggage.carrierInfoSupplied = true;
    }
    if (isCounted(freeCarryOn)) {
      // Assigned, not added, since hand baggage is told per person; the last counted allowance
      // stands.
      baggage.weightCarryOnKG = freeCarryOn.maxWeight ?? 0;
      baggage.carrierInfoSupplied = true;
    }
  }
  return baggage;
}

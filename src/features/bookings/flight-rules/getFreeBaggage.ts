import type { BookingSegment } from "../records/BookingJourney";
import type { BaggageAllowance, FlightJourneyPaxItemDetail } from "../records/BookingPax";
import type { FreeBaggage } from "../records/SegmentExtras";

const isCounted = (allowance: BaggageAllowance | undefined): allowance is BaggageAllowance =>
  Boolean(allowance?.carrierInfoSupplied && allowance.maxWeight);

export function getFreeBaggage(
  segment: BookingSegment,
  paxDetails: readonly FlightJourneyPaxItemDetail[] = [],
): FreeBaggage {
  const baggage = { quantity: 0, weightCarryOnKG: 0, weightKG: 0, carrierInfoSupplied: false };
  const allowances = paxDetails
    .flatMap(({ journeyDetails = [] }) => journeyDetails)
    .flatMap(({ segmentDetails = [] }) => segmentDetails)
    .filter(({ segmentRef }) => segmentRef?.segmentId === segment.segmentId)
    .flatMap(({ freeBaggageAllowance }) => freeBaggageAllowance ?? []);

  for (const { freeBaggage, freeCarryOn } of allowances) {
    if (isCounted(freeBaggage)) {
      const { maxWeight = 0, maxPieces = 0 } = freeBaggage;
      baggage.weightKG += maxWeight * maxPieces;
      baggage.quantity += maxPieces;
      baggage.carrierInfoSupplied = true;
    }
    if (isCounted(freeCarryOn)) {
      baggage.weightCarryOnKG = freeCarryOn.maxWeight ?? 0;
      baggage.carrierInfoSupplied = true;
    }
  }
  return baggage;
}

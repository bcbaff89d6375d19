import type { BookingSegment } from "./BookingJourney";
import type { Seat } from "./BookingPax";

export interface FreeBaggage {
  /** Pieces of hold baggage of all passengers. */
  quantity: number;
  /** Of one passenger. */
  weightCarryOnKG: number;
  weightKG: number;
  carrierInfoSupplied: boolean;
}

export interface MealExtra {
  passengerName: string;
  meal: string;
  mealText: string;
  quantity: number;
}

export interface OtherExtra {
  extra: string;
  extraText: string;
  type?: "INSURANCE" | "OTHER";
  quantity: number;
  otherData?: string;
}

/** What the passengers have booked on one segment; a list is absent when it would be empty. */
export interface SegmentExtras {
  flightSegment: BookingSegment;
  extras: {
    baggageFreeData: FreeBaggage;
    baggageExtraData: { quantity: number; weightKG: number };
    baggageCombinedData: FreeBaggage;
    seatData?: Seat[];
    mealData?: MealExtra[];
    otherData?: OtherExtra[];
  };
}

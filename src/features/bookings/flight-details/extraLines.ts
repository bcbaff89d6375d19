/*
 * Turns seats, meals and other extras into the records that ExtraItemComponent draws, in the order
 * they come in.
 */
import { toNameCase } from "@/common/names";
import type { Seat } from "../records/BookingPax";
import type { MealExtra, OtherExtra } from "../records/SegmentExtras";
import type { ExtraLine } from "./ExtraItemComponent";

/**
 * One piece goes without a count: "Surfboard (23kg)" stays as it is, while two vegan meals read
 * "Vegan Meal X 2".
 */
const withCount = (text: string, quantity: number) =>
  quantity > 1 ? `${text} X ${quantity}` : text;

/**
 * Entries without a seat are dropped, so the result can be shorter than the input.
 */
export const getSeatLines = (seats: readonly Seat[]): ExtraLine[] =>
  seats
    .filter(({ seat }) => seat)
    .map(({ passengerName, seat }) => ({ name: toNameCase(passengerName), value: seat }));

export const getMealLines = (meals: readonly MealExtra[] = []): ExtraLine[] =>
  meals.map(({ mealText, quantity }) => ({
    name: withCount(mealText, quantity),
    suppressDivider: quantity === 1,
  }));

/**
 * A missing list gives an empty result, never undefined, so callers can test its length.
 */
export const getOtherLines = (extras: readonly OtherExtra[] = []): ExtraLine[] =>
  extras.map(({ extraText, quantity, otherData }, index) => ({
    name: withCount(extraText, quantity),
    value: otherData,
    suppressDivider: index === extras.length - 1,
  }));

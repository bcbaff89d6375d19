/*
 * Turns passenger counts into one compact string for analytics, with a part for each entry of the
 * record, even when its count is 0.
 */
import { getObjectEntries } from "@/common/objects";
import type { PassengerCounts } from "../state/FlightSearchSelectedData";

/**
 * The Record type makes a passenger type without an abbreviation a compile error.
 */
const ABBREVIATIONS: Record<keyof PassengerCounts, string> = {
  adults: "a",
  adolescents: "ad",
  children: "c",
  infants: "i",
};

/** Two adults and a child read "2a|0ad|1c|0i". */
export function convertPassengersToAnalyticsString(counts: PassengerCounts): string {
  return getObjectEntries(counts)
    .map(([passengerType, count]) => `${count}${ABBREVIATIONS[passengerType]}`)
    .join("|");
}

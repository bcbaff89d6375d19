/*
 * Works out the next selection from the current one and a partial change, so that the rules tying
 * days to airports and infants to adults sit in one place. Any field can go through
 * mergeSelection, while changePax keeps the passenger counts and their per-person records in step.
 * The slice's reducers call both and store the result.
 */
import { transformArrayToLengthWithDefaults } from "@/common/arrays";
import type { PaxTypeId } from "@/services/backend/master-data/enumerations";
import type { FlightSearchSelectedData, PassengerCounts } from "./FlightSearchSelectedData";

const isSameList = (a: string[], b: string[]) =>
  a.length === b.length && a.every((element, index) => element === b[index]);

/** Other airports have other days; a one-way trip has no day back. Fields without a value go. */
export const mergeSelection = (
  selected: FlightSearchSelectedData,
  changes: Partial<FlightSearchSelectedData>,
): FlightSearchSelectedData => {
  const merged = { ...selected, ...changes };
  if (changes.journeyType === "ONE_WAY" && selected.journeyType === "ROUND_TRIP") {
    merged.inboundDate = null;
  }
  // Runs after the merge, so days sent along with a new airport are cleared too. Order counts:
  // FRA, MUC differs from MUC, FRA.
  if (
    !isSameList(merged.origins, selected.origins) ||
    !isSameList(merged.destinations, selected.destinations)
  ) {
    merged.outboundDate = null;
    merged.inboundDate = null;
  }
  // A key given as undefined overrides the old value above and is dropped here, which is how a
  // caller removes the cart. Null stays.
  return Object.fromEntries(
    Object.entries(merged).filter(([, value]) => value !== undefined),
  ) as unknown as FlightSearchSelectedData;
};

/** Infants travel on an adult's lap, one on each. */
export const changePax = (
  { pax, paxDetails }: Pick<FlightSearchSelectedData, "pax" | "paxDetails">,
  changes: Partial<PassengerCounts>,
): Pick<FlightSearchSelectedData, "pax" | "paxDetails"> => {
  const counts = { ...pax, ...changes };
  // With 2 adults and 2 infants, a change to 1 adult leaves 1 infant. The cap must come before
  // resize reads the counts.
  counts.infants = Math.min(counts.infants, counts.adults);
  const resize = (group: keyof PassengerCounts, paxTypeId: PaxTypeId) =>
    transformArrayToLengthWithDefaults(counts[group], paxDetails[group], { paxTypeId });
  return {
    pax: counts,
    paxDetails: {
      adults: resize("adults", "ADULT"),
      adolescents: resize("adolescents", "ADOLESCENT"),
      children: resize("children", "CHILD"),
      infants: resize("infants", "INFANT"),
    },
  };
};

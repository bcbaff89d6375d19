/*
 * Reads check-in summaries of a leg in two shapes that share the same flight information: as
 * received, and with the `_legID` that ties it to a leg. Gate and terminal may be missing in both.
 */
import { type Fitting, recordOf, text } from "@/common/schemas";

const flightLegInformation = recordOf(
  { marketingCarrier: text, flightNumber: text, departureDate: text, departureAirport: text },
  { gate: text, terminalName: text },
);

export const readReceivedCheckInSummary = recordOf({ flightLegInformation });
export type ReceivedCheckInSummary = Fitting<typeof readReceivedCheckInSummary>;

/** What the check-in system reports about a leg shortly before its departure. */
export const readLegCheckInSummary = recordOf(
  { flightLegInformation, _legID: text },
  { _lastUpdated: text },
);
export type LegCheckInSummary = Fitting<typeof readLegCheckInSummary>;

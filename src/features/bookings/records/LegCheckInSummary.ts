import { isRecord } from "@/common/isRecord";

/** What the check-in system reports about a leg shortly before its departure. */
export interface LegCheckInSummary {
  flightLegInformation: {
    marketingCarrier: string;
    flightNumber: string;
    departureDate: string;
    departureAirport: string;
    gate?: string;
    terminalName?: string;
  };
  _legID: string;
  _lastUpdated: string;
}

export function isLegCheckInSummary(value: unknown): value is LegCheckInSummary {
  return (
    isRecord(value) && typeof value._legID === "string" && isRecord(value.flightLegInformation)
  );
}

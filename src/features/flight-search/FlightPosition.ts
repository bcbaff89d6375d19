/** The place of a flight in the journey, and its name. */
export const FlightPosition = { outbound: 1, inbound: 2, 1: "outbound", 2: "inbound" } as const;
export type FlightPosition = 1 | 2;

/** A direction that isn't flown every day, unlike all those of the network. */
export interface LimitedRoute {
  from: string;
  to: string;
  /** From 0 for Sunday to 6 for Saturday; without any it is sold but has no flights yet. */
  weekdays: number[];
  /** The season begins on the first day of a later month. */
  startsInMonths?: number;
}

export const limitedRoutes: LimitedRoute[] = [
  // The aircraft flies home by way of another country.
  { from: "HAJ", to: "FNC", weekdays: [2, 6] },

  { from: "BER", to: "CFU", weekdays: [3, 6] },
  { from: "CFU", to: "BER", weekdays: [0, 4] },

  { from: "STR", to: "OLB", weekdays: [1, 5], startsInMonths: 4 },
  { from: "OLB", to: "STR", weekdays: [1, 5], startsInMonths: 4 },

  { from: "LEJ", to: "DBV", weekdays: [] },
  { from: "DBV", to: "LEJ", weekdays: [] },
];

export const findLimitedRoute = (originId: string, destinationId: string) =>
  limitedRoutes.find(({ from, to }) => from === originId && to === destinationId);

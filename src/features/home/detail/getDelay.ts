const MINUTE = 60_000;

/** Whole minutes, also past midnight; negative for a flight that is early. */
export const getDelay = (scheduled: string, estimated: string | null | undefined): number =>
  Math.round((Date.parse(estimated ?? "") - Date.parse(scheduled)) / MINUTE) || 0;

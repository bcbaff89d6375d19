import { toInstant } from "./instants";

export const isLanded = (leg: { arrival: string } | undefined, now = new Date()): boolean =>
  toInstant(leg?.arrival) < now.getTime();

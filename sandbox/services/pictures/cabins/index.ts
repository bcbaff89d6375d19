/*
 * Turns a picture name such as "cabin-premium-side" into a complete SVG, choosing the class and
 * the view from its parts.
 */
import { frame } from "../canvas";
import { type CabinClassName, cabinClasses } from "./cabinClasses";
import { drawFromFront } from "./drawFromFront";
import { drawFromSide } from "./drawFromSide";

const NAME = /^cabin-(economy|premium|business)-(front|side)$/;

/** Undefined for names of other pictures. */
export const drawCabin = (name: string) => {
  const [, className, side] = name.match(NAME) ?? [];
  if (!className) return undefined;
  // The cast holds because NAME lets only the keys of cabinClasses through; a new class has to be
  // added to both.
  const cabin = cabinClasses[className as CabinClassName];
  return frame(side === "front" ? drawFromFront(cabin) : drawFromSide(cabin));
};

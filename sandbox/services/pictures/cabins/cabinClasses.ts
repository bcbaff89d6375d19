/*
 * Holds the measures and colours from which both cabin views are drawn, keyed by the class name
 * used in picture names.
 */
import type { CabinClass } from "./CabinClass";

/**
 * Mirrors the places so that they run from left to right: 0.52 and 1.92 give -1.92, -0.52, 0.52,
 * 1.92. A seat at 0 would come out twice, so a row with a middle seat is written in full.
 */
const beside = (...places: number[]) => [...places.map((x) => -x).reverse(), ...places];

export const cabinClasses = {
  economy: {
    seats: beside(0.25, 0.75, 1.74, 2.24),
    seatWidth: 0.47,
    pitch: 0.8,
    height: 1.14,
    fabric: "#35516b",
    shade: "#22384d",
    headrest: "#e9a23b",
    glow: "#8fb8ff",
    wall: "#e3e8f3",
  },
  premium: {
    seats: [-2.1, -1.46, -0.64, 0, 0.64, 1.46, 2.1],
    seatWidth: 0.58,
    pitch: 0.97,
    height: 1.2,
    fabric: "#4b4f58",
    shade: "#33363e",
    headrest: "#b8704a",
    glow: "#ffb489",
    wall: "#f3e6dd",
  },
  business: {
    seats: beside(0.52, 1.92),
    seatWidth: 0.66,
    pitch: 1.5,
    height: 1.2,
    fabric: "#c9b79b",
    shade: "#8d7c64",
    headrest: "#f1e9da",
    glow: "#a99cf0",
    wall: "#dcd9ea",
    isLieFlat: true,
  },
} satisfies Record<string, CabinClass>;

export type CabinClassName = keyof typeof cabinClasses;

import { line } from "../drawing";

/** Marks that controls show at 9 to 18 points: they fill their square and are heavier. */
export const controls = {
  close: line("M4 4l16 16M20 4L4 20", 2.5),
  tick2: line("M3 12.8l5.8 5.8L21 6.4", 2.5),
};

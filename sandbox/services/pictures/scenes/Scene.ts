import type { Random } from "../canvas";
import type { Light } from "../light";

/** Draws what lies in front of the sky, from back to front. */
export type Scene = (random: Random, light: Light) => string;

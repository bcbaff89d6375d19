import type { ArvoIconName } from "./ArvoIcons";
import drawings from "./vectorDrawings.json";

/** Path data on a square of `VECTOR_GRID`: `line` is stroked with `VECTOR_LINE_WIDTH`, `area` filled. */
export interface VectorDrawing {
  line?: string;
  area?: string;
}

export const VECTOR_GRID = 24;
export const VECTOR_LINE_WIDTH = 1.5;

export const vectorDrawings: Readonly<Record<ArvoIconName, VectorDrawing>> = drawings;

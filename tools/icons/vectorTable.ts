/*
 * Turns the vector recipes into a table of compact path data by icon name. Each recipe is drawn,
 * then split into lines and areas, or outlined as a whole when it contains a clearing.
 */
import svgpath from "svgpath";
import type { ArvoIconName } from "../../src/ui/design-system/icons/ArvoIcons";
import type { VectorDrawing } from "../../src/ui/design-system/icons/vectorDrawings";
import { toPathData } from "./contours";
import { area, type Drawing, draw } from "./drawing";
import type { Outliner } from "./outline";
import { vectors } from "./recipes/vectors";

/**
 * Outlines are computed at this scale and divided by it again, so 12 becomes 480 and then 12.
 */
const WORKING_SCALE = 40;

/**
 * Paths can be joined without a separator because svgpath keeps the first M of each absolute. The
 * space before a minus is redundant: "2 -3" becomes "2-3".
 */
const compact = (layers: Drawing) =>
  layers
    .map(({ path }) => svgpath(path).rel().round(2).toString())
    .join("")
    .replace(/ ?(-)/g, "$1");

/** Lines stay lines, which is the shorter form; only drawings with clearings become areas. */
const vectorOf = (outlineOf: Outliner, drawing: Drawing): VectorDrawing => {
  if (drawing.some(({ isClearing }) => isClearing)) {
    const path = toPathData(outlineOf(drawing, WORKING_SCALE), (value) => value / WORKING_SCALE);
    return { area: compact(area(path)) };
  }
  const lines = drawing.filter(({ width }) => width > 0);
  const areas = drawing.filter(({ width }) => width === 0);
  return {
    ...(lines.length > 0 && { line: compact(lines) }),
    ...(areas.length > 0 && { area: compact(areas) }),
  };
};

export const makeVectorTable = (outlineOf: Outliner) =>
  Object.fromEntries(
    Object.entries(vectors).map(([name, recipe]) => [name, vectorOf(outlineOf, draw(recipe))]),
  ) as Record<ArvoIconName, VectorDrawing>;

/*
 * Turns a layered drawing into the closed contours of one filled shape, using the PathKit library.
 * Lines become areas by stroking, layers are joined or cut away from bottom to top, and the result
 * is read back as lines and curves. The contours are then turned so that holes stay open under the
 * non-zero rule. The library loads asynchronously once; the outliner it yields is synchronous.
 */
import { readFileSync } from "node:fs";
import PathKitInit, { type Path, type PathKit } from "pathkit-wasm";
import svgpath from "svgpath";
import { type Contour, endOf, orient, type Point } from "./contours";
import type { Drawing, Layer } from "./drawing";

/**
 * The path library reports failure as null, so each step passes through here and stops with the
 * step's name instead of failing later.
 */
const must = <T>(value: T | null, step: string): T => {
  if (value === null) throw new Error(`The path library failed to ${step}`);
  return value;
};

const regionOf = (kit: PathKit, layer: Layer, scale: number): Path => {
  const data = svgpath(layer.path).scale(scale).toString();
  const body = must(kit.FromSVGString(data), `read ${data}`);
  // Width zero means a filled area, which is taken as it is; anything else is stroked into its
  // outline, with the width scaled like the path.
  if (layer.width === 0) return must(body.simplify(), "simplify an area");
  const { ROUND: join } = kit.StrokeJoin;
  const { ROUND: cap } = kit.StrokeCap;
  return must(body.stroke({ width: layer.width * scale, join, cap }), "stroke a line");
};

/** Combining shapes leaves segments shorter than this, which nobody can see. */
const SPECK = 0.1;

/** A conic is an arc here; beyond a few degrees one quadratic curve would flatten it visibly. */
const quadraticsOf = ([startX, startY]: Point, conic: number[]): number[][] => {
  const [x = 0, y = 0, endX = 0, endY = 0, weight = 1] = conic;
  if (weight > 0.97) return [[x, y, endX, endY]];
  // Cuts the conic at its middle into two curves. A quarter circle of radius 10, from 10,0 by
  // 10,10 to 0,10 with weight 0.707, gets its middle at 7.07, 7.07, which is on the circle.
  const split = (start: number, control: number, end: number) => [
    (start + weight * control) / (1 + weight),
    (start + 2 * weight * control + end) / (2 + 2 * weight),
    (weight * control + end) / (1 + weight),
  ];
  const [x1 = 0, middleX = 0, x2 = 0] = split(startX, x, endX);
  const [y1 = 0, middleY = 0, y2 = 0] = split(startY, y, endY);
  return [
    [x1, y1, middleX, middleY],
    [x2, y2, endX, endY],
  ];
};

const contoursOf = (kit: PathKit, path: Path): Contour[] => {
  const contours: Contour[] = [];
  for (const [verb, ...points] of path.toCmds()) {
    if (verb === kit.MOVE_VERB) contours.push([points]);
    const contour = contours.at(-1);
    // A move has already opened its contour, and a close adds no points because contours count as
    // closed.
    if (!contour || verb === kit.MOVE_VERB || verb === kit.CLOSE_VERB) continue;
    const start = endOf(contour.at(-1));
    const end = endOf(points);
    // The distance is measured from the last segment kept, so after a skip the next one starts
    // there and no gap opens.
    if (Math.hypot(end[0] - start[0], end[1] - start[1]) < SPECK) continue;
    if (verb === kit.CONIC_VERB) contour.push(...quadraticsOf(start, points));
    else contour.push(points);
  }
  // A start and a single segment enclose nothing as a line, so at least two segments are needed.
  return contours.filter((contour) => contour.length > 2);
};

/** Gives a drawing as one filled shape, in contours for the non-zero rule, on a grid `scale` times as fine. */
export type Outliner = (drawing: Drawing, scale: number) => Contour[];

export const loadOutliner = async (): Promise<Outliner> => {
  const wasmBinary = readFileSync(require.resolve("pathkit-wasm/bin/pathkit.wasm"));
  const kit = await PathKitInit({ wasmBinary });
  const { UNION, DIFFERENCE } = kit.PathOp;
  return (drawing, scale) => {
    // Layer order matters: a clearing cuts what has been gathered so far, and layers after it are
    // added untouched.
    const shape = drawing.reduce(
      (below, layer) =>
        must(
          below.op(regionOf(kit, layer, scale), layer.isClearing ? DIFFERENCE : UNION),
          "combine layers",
        ),
      kit.NewPath(),
    );
    return orient(contoursOf(kit, must(shape.simplify(), "simplify a shape")));
  };
};

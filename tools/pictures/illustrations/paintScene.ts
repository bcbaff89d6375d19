/*
 * Turns a scene into one filled path for each colour used. Striped areas first lose their gaps;
 * then each colour is joined in scene order, cut by later shapes of the colours behind it, and
 * rounded.
 */
import svgpath from "svgpath";
import { toPathData } from "../../icons/contours";
import type { Drawing } from "../../icons/drawing";
import type { Outliner } from "../../icons/outline";
import { type Color, colors, type Scene } from "./scene";

const WORKING_SCALE = 20;

const join = (outlineOf: Outliner, drawing: Drawing) =>
  toPathData(outlineOf(drawing, WORKING_SCALE), (value) => value / WORKING_SCALE);

const layers = Object.keys(colors) as Color[];

/** One shape a colour, as far as nothing in front hides it. Each reaches under the next, so no rims show. */
export const paintScene = (outlineOf: Outliner, scene: Scene, digits = 2) => {
  const strokes = scene.map(({ gaps, ...stroke }) => {
    if (!gaps) return stroke;
    const drawing = [stroke, { ...gaps, isClearing: true }];
    return { ...stroke, path: join(outlineOf, drawing) };
  });
  return layers.flatMap((color) => {
    if (!strokes.some((stroke) => stroke.color === color)) return [];
    // For blue, white strokes clear and black ones are left out, so blue runs on beneath the black
    // that is painted after it.
    const drawing = strokes
      .filter((stroke) => layers.indexOf(stroke.color) <= layers.indexOf(color))
      .map((stroke) => ({ ...stroke, isClearing: stroke.color !== color }));
    const path = svgpath(join(outlineOf, drawing)).rel().round(digits).toString();
    return [{ fill: colors[color], path: path.replace(/ ?(-)/g, "$1") }];
  });
};

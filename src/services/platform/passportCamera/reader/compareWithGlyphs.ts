import type { MarkLine } from "./findLines";
import { evaluate, getSlope } from "./fitCurve";
import type { GreyPicture } from "./GreyPicture";
import { glyphSize } from "./glyphSize";
import glyphs from "./glyphs.json";

const { columns, rows } = glyphSize;
const POINTS = columns * rows;
/** How far a mark may lie beside the line's curve, in points of its glyph. */
const FARTHEST = 1.8;
const STEP = 0.3;
/** The next mark is looked for where one as clear as this was found. */
const SURE_LIKENESS = 0.8;

/**
 * Evens out how dark and how rich in contrast a picture is. This and what follows runs thousands of times for
 * each passport: on the phone's engine, plain loops up to a number take a fraction of the time of other ways.
 */
const normalise = (picture: Float32Array): Float32Array => {
  let sum = 0;
  for (let at = 0; at < POINTS; at++) sum += picture[at] as number;
  const mean = sum / POINTS;
  let squares = 0;
  for (let at = 0; at < POINTS; at++) squares += ((picture[at] as number) - mean) ** 2;
  const size = Math.sqrt(squares) || 1;
  const evened = new Float32Array(POINTS);
  for (let at = 0; at < POINTS; at++) evened[at] = ((picture[at] as number) - mean) / size;
  return evened;
};

/** Mixes each point with those around it. Glyphs are blank at their sides, so rows don't run into each other. */
const soften = (picture: Float32Array): Float32Array =>
  picture.map((_, at) => {
    const mix = (row: number) =>
      (picture[row] ?? 0) + ((picture[row - 1] ?? 0) + (picture[row + 1] ?? 0)) / 2;
    return mix(at) + (mix(at - columns) + mix(at + columns)) / 2;
  });

export const glyphNames = Object.keys(glyphs);

const softenOften = (picture: Float32Array, times: number): Float32Array =>
  times === 0 ? picture : softenOften(soften(picture), times - 1);

/**
 * Out of focus or in bold print, a mark resembles the sharp picture of a darker one more than its own: an H
 * that of an M. So there is a picture of each glyph for each of these cases, also for those that are too soft
 * to be read: they show that the marks are in doubt.
 */
const glyphsBySoftness = [0, 2, 3, 4, 5].map((times) =>
  Object.values(glyphs).map((text) =>
    normalise(softenOften(Float32Array.from(text, Number), times)),
  ),
);
/** To find the place of a mark, one picture of each glyph will do. */
const searchedGlyphs = glyphsBySoftness[0] as Float32Array[];

const getPoint = ({ width, height, points }: GreyPicture, x: number, y: number) => {
  const left = Math.floor(x);
  const top = Math.floor(y);
  if (left < 0 || top < 0 || left >= width - 1 || top >= height - 1) return 255;
  const right = x - left;
  const bottom = y - top;
  const at = top * width + left;
  const upper = (points[at] as number) * (1 - right) + (points[at + 1] as number) * right;
  const lower =
    (points[at + width] as number) * (1 - right) + (points[at + width + 1] as number) * right;
  return upper * (1 - bottom) + lower * bottom;
};

/** How much each glyph resembles the mark, at most 1, in the order of their names. */
const compare = (mark: Float32Array, pictures: readonly Float32Array[]): Float32Array => {
  const likenesses = new Float32Array(pictures.length);
  for (let index = 0; index < likenesses.length; index++) {
    const glyph = pictures[index] as Float32Array;
    let likeness = 0;
    for (let at = 0; at < POINTS; at++) likeness += (mark[at] as number) * (glyph[at] as number);
    likenesses[index] = likeness;
  }
  return likenesses;
};

/**
 * For the marks of a line from one number to another, each compared where it resembles a glyph most: a list
 * for each softness of the glyphs. Marks lean when the passport isn't held straight to the camera.
 */
export function* compareWithGlyphs(
  picture: GreyPicture,
  line: MarkLine,
  { from, to, lean }: { from: number; to: number; lean: number },
) {
  const likenesses = glyphsBySoftness.map((): Float32Array[] => []);
  let place: readonly [number, number] = [0, 0];
  for (let number = from; number < to; number++) {
    const middle = [evaluate(line.x, number), evaluate(line.y, number)] as const;
    const across = getSlope(line.x, number) / columns;
    const down = getSlope(line.y, number) / columns;
    // Towards a side that is farther from the camera, marks lose half as much of their height as of their width.
    const halfway = (number + line.count / 2) / 2;
    const tallAcross = getSlope(line.x, halfway) / columns;
    const tallDown = getSlope(line.y, halfway) / columns;

    const look = ([aside, below]: readonly [number, number]) => {
      const mark = new Float32Array(columns * rows);
      for (let row = 0; row < rows; row++) {
        for (let column = 0; column < columns; column++) {
          const under = row + 0.5 - rows / 2 + below;
          const right = column + 0.5 - columns / 2 + aside + under * lean;
          const x = middle[0] + right * across - under * tallDown;
          const y = middle[1] + right * down + under * tallAcross;
          mark[row * columns + column] = -getPoint(picture, x, y);
        }
      }
      const evened = normalise(mark);
      return { mark: evened, best: Math.max(...compare(evened, searchedGlyphs)) };
    };

    let found = look(place);
    for (let hasMoved = true; hasMoved; ) {
      hasMoved = false;
      const [aside, below] = place;
      const neighbours = [
        [aside - STEP, below],
        [aside + STEP, below],
        [aside, below - STEP],
        [aside, below + STEP],
      ] as const;
      for (const neighbour of neighbours) {
        if (neighbour.some((distance) => Math.abs(distance) > FARTHEST)) continue;
        const other = look(neighbour);
        if (other.best <= found.best) continue;
        found = other;
        place = neighbour;
        hasMoved = true;
      }
      yield;
    }
    for (const [softness, pictures] of glyphsBySoftness.entries()) {
      likenesses[softness]?.push(compare(found.mark, pictures));
    }
    yield;
    if (found.best < SURE_LIKENESS) place = [0, 0];
  }
  return likenesses;
}

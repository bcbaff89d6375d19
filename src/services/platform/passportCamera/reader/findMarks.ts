import type { GreyPicture } from "./GreyPicture";

/** A connected spot of ink, by the middle of the box around it. */
export interface Mark {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Darker than this share of its surroundings counts as ink. */
const INK_LEVEL = 0.68;
/** Sizes of marks and surroundings, as shares of the picture's width. */
const SMALLEST = 0.008;
const LARGEST = 0.045;
const SURROUNDINGS = 0.02;
const ROWS_AT_ONCE = 16;

/** Sums of all points above and to the left, so that any box is summed up in four steps. */
function* sumUp({ width, height, points }: GreyPicture) {
  const stride = width + 1;
  const sums = new Int32Array(stride * (height + 1));
  for (let y = 0; y < height; y++) {
    let row = 0;
    for (let x = 0; x < width; x++) {
      row += points[y * width + x] as number;
      sums[(y + 1) * stride + x + 1] = (sums[y * stride + x + 1] as number) + row;
    }
    if (y % ROWS_AT_ONCE === 0) yield;
  }
  return sums;
}

function* findInk(picture: GreyPicture) {
  const { width, height, points } = picture;
  const sums: Int32Array = yield* sumUp(picture);
  const stride = width + 1;
  const reach = Math.round(width * SURROUNDINGS);
  const ink = new Uint8Array(width * height);
  for (let y = 0; y < height; y++) {
    const top = Math.max(0, y - reach);
    const bottom = Math.min(height, y + reach + 1);
    for (let x = 0; x < width; x++) {
      const left = Math.max(0, x - reach);
      const right = Math.min(width, x + reach + 1);
      const sum =
        (sums[bottom * stride + right] as number) -
        (sums[top * stride + right] as number) -
        (sums[bottom * stride + left] as number) +
        (sums[top * stride + left] as number);
      const limit = (INK_LEVEL * sum) / ((right - left) * (bottom - top));
      if ((points[y * width + x] as number) < limit) ink[y * width + x] = 1;
    }
    if (y % ROWS_AT_ONCE === 0) yield;
  }
  return ink;
}

/** Takes the spot at a place out of the ink. */
const takeSpot = (ink: Uint8Array, width: number, start: number): Mark => {
  const open = [start];
  let [left, right, top, bottom] = [width, 0, Number.POSITIVE_INFINITY, 0];
  ink[start] = 0;
  for (let place = open.pop(); place !== undefined; place = open.pop()) {
    const x = place % width;
    const y = (place - x) / width;
    if (x < left) left = x;
    if (x > right) right = x;
    if (y < top) top = y;
    if (y > bottom) bottom = y;
    for (let row = place - width; row <= place + width; row += width) {
      for (let next = row - 1; next <= row + 1; next++) {
        if (ink[next] !== 1) continue;
        ink[next] = 0;
        open.push(next);
      }
    }
  }
  return {
    x: (left + right) / 2,
    y: (top + bottom) / 2,
    width: right - left + 1,
    height: bottom - top + 1,
  };
};

const isMark = ({ width, height }: Mark, pictureWidth: number) =>
  height >= pictureWidth * SMALLEST && height <= pictureWidth * LARGEST && width < height * 1.6;

/**
 * All spots that may be marks of a machine-readable line, from its one end to the other: for lines that run
 * across the picture and, with the axes exchanged, for those that run down.
 */
export function* findMarks(picture: GreyPicture) {
  const { width, height } = picture;
  const ink: Uint8Array = yield* findInk(picture);
  const [across, down]: [Mark[], Mark[]] = [[], []];
  for (let place = 0; place < width * height; place++) {
    if (ink[place] === 1) {
      const spot = takeSpot(ink, width, place);
      const turned = { x: spot.y, y: spot.x, width: spot.height, height: spot.width };
      if (isMark(spot, width)) across.push(spot);
      if (isMark(turned, width)) down.push(turned);
    }
    if (place % (width * ROWS_AT_ONCE) === 0) yield;
  }
  for (const marks of [across, down]) marks.sort((a, b) => a.x - b.x);
  return { across, down };
}

import type { ScannedPassport } from "../ScannedPassport";
import { compareWithGlyphs, glyphNames } from "./compareWithGlyphs";
import { findLines, type MarkLine } from "./findLines";
import { findMarks } from "./findMarks";
import { type Curve, evaluate, getSlope } from "./fitCurve";
import type { GreyPicture } from "./GreyPicture";
import { O_OR_ZERO, parsePassport } from "./parsePassport";

const LENGTH = 44;
/** How many marks at an end of a line may be missing or be none of its own. */
const TOLERANCE = 2;
/** The distance of the two lines in widths of a mark; passports have 2.5. */
const NARROWEST = 1.8;
const WIDEST = 3.3;
/** How much the marks of a line have to resemble glyphs on average. */
const LEAST_LIKENESS = 0.6;
/** By how much a mark has to resemble its glyph more than the next one. */
const LEAST_LEAD = 0.05;
/** By how much a mark may resemble its glyph less than the line's marks do: one cut off does by more. */
const LARGEST_LAG = 0.1;
/** By how much more than the zeros of its line a zero may resemble an O, and an O has to. */
const ROUNDEST_ZERO = 0.02;
const LEAST_ROUND_O = 0.1;

/** What may stand where: letters, digits, both, or a sex, each with or without the filler. `n` is the number. */
const kinds = {
  A: /[A-Z]/,
  a: /[A-Z<]/,
  D: /\d/,
  d: /[\d<]/,
  n: /[A-Z\d<]/,
  x: /[A-Z\d<]/,
  s: /[FM<]/,
};
type Kind = keyof typeof kinds;

const upperPattern = `A${"a".repeat(LENGTH - 1)}`;
const lowerPattern = `nnnnnnnnnDaaaddddddDsDDDDDDD${"x".repeat(14)}dD`;

const glyphsByKind = Object.fromEntries(
  Object.entries(kinds).map(([kind, expression]) => [
    kind,
    glyphNames.flatMap((name, index) => (expression.test(name) ? [index] : [])),
  ]),
) as Record<Kind, number[]>;

const letterO = glyphNames.indexOf("O");
const zero = glyphNames.indexOf("0");

/** An O and a zero are no rivals: larger, bolder or leaning print makes one look like the other. */
const readMark = (likenesses: Float32Array, kind: Kind) => {
  const names = glyphsByKind[kind];
  const get = (index: number) => likenesses[index] as number;
  const best = names.reduce((found, index) => (get(index) > get(found) ? index : found));
  const isRound = best === letterO || best === zero;
  const rivals = names.filter(
    (index) => index !== best && !(isRound && (index === letterO || index === zero)),
  );
  return {
    kind,
    text: glyphNames[best] as string,
    likeness: get(best),
    lead: get(best) - Math.max(...rivals.map(get)),
    roundness: isRound ? get(letterO) - get(zero) : undefined,
  };
};
type ReadMark = ReturnType<typeof readMark>;

/**
 * Tells an O from a zero in a document's number by comparing it with the zeros of the line's dates. What isn't
 * clear, as all are in a line without such zeros, is left to the check digits.
 */
const tellZeros = (marks: readonly ReadMark[]) => {
  const zeros = marks.flatMap(({ kind, roundness }) =>
    /[Dd]/.test(kind) && roundness !== undefined ? [roundness] : [],
  );
  const average = zeros.reduce((sum, roundness) => sum + roundness, 0) / zeros.length;
  return marks.map(({ kind, text, roundness }) => {
    if (kind !== "n" || roundness === undefined) return text;
    if (roundness - average <= ROUNDEST_ZERO) return "0";
    return roundness - average >= LEAST_ROUND_O ? "O" : O_OR_ZERO;
  });
};

/** The stretch of the line that resembles a text of this pattern most, unless a mark of it is in doubt. */
const readText = (lines: readonly Float32Array[][], pattern: string) => {
  const stretches = lines.flatMap((marks) =>
    marks.slice(LENGTH - 1).map((_, start) => marks.slice(start, start + LENGTH)),
  );
  let best = { text: "", likeness: LEAST_LIKENESS };
  for (const stretch of stretches) {
    const read = stretch.map((mark, index) => readMark(mark, pattern[index] as Kind));
    const likeness = read.reduce((sum, mark) => sum + mark.likeness, 0) / LENGTH;
    if (likeness <= best.likeness) continue;
    const isClear = read.every(
      (mark) => mark.lead >= LEAST_LEAD && mark.likeness >= likeness - LARGEST_LAG,
    );
    best = { text: isClear ? tellZeros(read).join("") : "", likeness };
  }
  return best.text;
};

const isLongEnough = ({ count }: MarkLine) =>
  count >= LENGTH - TOLERANCE && count <= LENGTH + 2 * TOLERANCE;

/** The way from the middle of a line to the one below, in widths of a mark: along the line and down. */
const getWay = (upper: MarkLine, lower: MarkLine) => {
  const middle = LENGTH / 2;
  const [right, slope] = [getSlope(upper.x, middle), getSlope(upper.y, middle)];
  const x = evaluate(lower.x, middle) - evaluate(upper.x, middle);
  const y = evaluate(lower.y, middle) - evaluate(upper.y, middle);
  const square = right ** 2 + slope ** 2;
  const along = (x * right + y * slope) / square;
  // The first mark of a line may be missing: then its numbers are one off.
  return { along: along - Math.round(along), down: (y * right - x * slope) / square };
};

/** "unclear" where the upper line could be read, but not the lower one: the page lies the right way round. */
function* readLines(picture: GreyPicture, lines: readonly MarkLine[], today: Date) {
  let result: "unclear" | undefined;
  for (const upper of lines) {
    for (const lower of lines) {
      const { along, down } = getWay(upper, lower);
      if (down < NARROWEST || down > WIDEST) continue;
      const read = function* (line: MarkLine, pattern: string) {
        const range = { from: -TOLERANCE, to: line.count + TOLERANCE, lean: along / down };
        return readText(yield* compareWithGlyphs(picture, line, range), pattern);
      };
      const upperText = yield* read(upper, upperPattern);
      if (!upperText) continue;
      const passport = parsePassport(upperText, yield* read(lower, lowerPattern), today);
      if (passport) return passport;
      result = "unclear";
    }
  }
  return result;
}

/** The same line from its other end, as it is read upside down. */
const turnRound = ({ x, y, count }: MarkLine): MarkLine => {
  const turn = (curve: Curve): Curve => [
    evaluate(curve, count - 1),
    -getSlope(curve, count - 1),
    curve[2],
  ];
  return { x: turn(x), y: turn(y), count };
};

function* readEitherWayUp(picture: GreyPicture, found: readonly MarkLine[], today: Date) {
  const lines = found.filter(isLongEnough);
  const result = yield* readLines(picture, lines, today);
  return result ?? (yield* readLines(picture, lines.map(turnRound), today));
}

/**
 * Reads the two lines at the foot of a passport's page, whichever way the page lies in the picture. Gives way
 * after each small piece of work, so that the caller can do something else in between.
 */
export function* readPassport(
  picture: GreyPicture,
  today = new Date(),
): Generator<void, ScannedPassport | undefined> {
  const marks = yield* findMarks(picture);
  let result = yield* readEitherWayUp(picture, yield* findLines(marks.across), today);
  if (!result) {
    const lines = yield* findLines(marks.down);
    const down = lines.map(({ x, y, count }) => ({ x: y, y: x, count }));
    result = yield* readEitherWayUp(picture, down, today);
  }
  return result === "unclear" ? undefined : result;
}

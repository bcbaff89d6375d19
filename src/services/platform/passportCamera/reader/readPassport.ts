import type { ScannedPassport } from "../ScannedPassport";
import { compareWithGlyphs, glyphNames } from "./compareWithGlyphs";
import { findLines, type MarkLine } from "./findLines";
import { findMarks } from "./findMarks";
import { evaluate, getSlope } from "./fitCurve";
import type { GreyPicture } from "./GreyPicture";
import { parsePassport } from "./parsePassport";

const LENGTH = 44;
/** How many marks at an end of a line may be missing or be none of its own. */
const TOLERANCE = 2;
/** The distance of the two lines in widths of a mark; passports have 2.5. */
const NARROWEST = 1.8;
const WIDEST = 3.3;
/** How much the marks of a line have to resemble glyphs on average. */
const LEAST_LIKENESS = 0.6;

/** What may stand where: letters, digits, both, or a sex, each with or without the filler. */
const kinds = {
  A: /[A-Z]/,
  a: /[A-Z<]/,
  D: /\d/,
  d: /[\d<]/,
  x: /[A-Z\d<]/,
  s: /[FM<]/,
};
type Kind = keyof typeof kinds;

const upperPattern = `A${"a".repeat(LENGTH - 1)}`;
const lowerPattern = `xxxxxxxxxDaaaddddddDsDDDDDDD${"x".repeat(14)}dD`;

const glyphsByKind = Object.fromEntries(
  Object.entries(kinds).map(([kind, expression]) => [
    kind,
    glyphNames.flatMap((name, index) => (expression.test(name) ? [index] : [])),
  ]),
) as Record<Kind, number[]>;

const readMark = (likenesses: Float32Array, kind: Kind) => {
  let best = { text: "", likeness: -1 };
  for (const index of glyphsByKind[kind]) {
    const likeness = likenesses[index] as number;
    if (likeness > best.likeness) best = { text: glyphNames[index] as string, likeness };
  }
  return best;
};

/** The stretch of the line that resembles a text of this pattern most. */
const readText = (marks: readonly Float32Array[], pattern: string) => {
  let best = { text: "", likeness: LEAST_LIKENESS };
  for (let start = 0; start + LENGTH <= marks.length; start++) {
    const read = [...pattern].map((kind, index) =>
      readMark(marks[start + index] as Float32Array, kind as Kind),
    );
    const likeness = read.reduce((sum, mark) => sum + mark.likeness, 0) / LENGTH;
    if (likeness > best.likeness) best = { text: read.map(({ text }) => text).join(""), likeness };
  }
  return best.text;
};

const isLongEnough = ({ count }: MarkLine) =>
  count >= LENGTH - TOLERANCE && count <= LENGTH + 2 * TOLERANCE;

const belongTogether = (upper: MarkLine, lower: MarkLine) => {
  const middle = LENGTH / 2;
  const distance = evaluate(lower.y, middle) - evaluate(upper.y, middle);
  const step = getSlope(upper.x, middle);
  return distance > NARROWEST * step && distance < WIDEST * step;
};

/**
 * Reads the two lines at the foot of a passport's page. Gives way after each small piece of work, so that
 * the caller can do something else in between.
 */
export function* readPassport(
  picture: GreyPicture,
  today = new Date(),
): Generator<void, ScannedPassport | undefined> {
  const lines = (yield* findLines(yield* findMarks(picture))).filter(isLongEnough);
  for (const upper of lines) {
    for (const lower of lines) {
      if (!belongTogether(upper, lower)) continue;
      const read = function* (line: MarkLine, pattern: string) {
        const range = { from: -TOLERANCE, to: line.count + TOLERANCE };
        return readText(yield* compareWithGlyphs(picture, line, range), pattern);
      };
      const passport = parsePassport(
        yield* read(upper, upperPattern),
        yield* read(lower, lowerPattern),
        today,
      );
      if (passport) return passport;
    }
  }
  return undefined;
}

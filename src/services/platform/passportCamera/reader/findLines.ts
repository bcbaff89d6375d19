/*
 * Gathers marks into rows and describes each row by two curves over the numbers of its marks. Each
 * round starts from the leftmost mark that remains, follows it to the right as a chain, and turns
 * a chain that is long enough into a line. The marks must be sorted by x, as the search for a
 * neighbour relies on it. The generator yields after each round, so its caller can pause between
 * them.
 */
import type { Mark } from "./findMarks";
import { type Curve, fitCurve, getSlope } from "./fitCurve";

/** A row of evenly spaced marks. Both curves go by the number of the mark, which begins at 0. */
export interface MarkLine {
  x: Curve;
  y: Curve;
  count: number;
}

const FEWEST_MARKS = 25;
const MARKS_FOR_DIRECTION = 8;

const findNext = (chain: readonly Mark[], marks: readonly Mark[], from: number) => {
  const last = chain.at(-1) as Mark;
  const earlier = chain.at(-1 - MARKS_FOR_DIRECTION) ?? (chain[0] as Mark);
  // With up to four marks a slope would be mostly noise, so the row is taken as level. Later it is
  // measured over the last eight steps, or from the chain's start while there are fewer.
  const slope = chain.length > 4 ? (last.y - earlier.y) / (last.x - earlier.x) : 0;
  let best = -1;
  let shortest = Number.POSITIVE_INFINITY;
  for (let index = from; index < marks.length; index++) {
    const mark = marks[index] as Mark;
    const distance = mark.x - last.x;
    // All marks after this one lie at least as far to the right, so none of them can qualify.
    if (distance > last.height * 3.4) break;
    if (distance <= last.height * 0.5) continue;
    const drop = Math.abs(mark.y - last.y - slope * distance);
    const isAlike = mark.height < last.height * 1.7 && mark.height > last.height * 0.55;
    // Straying from the row counts threefold. After a mark 20 high in a level row, one 15 ahead
    // but 4 off scores 27 and loses to a level one 24 ahead.
    if (!isAlike || drop > last.height * 0.35 || distance + 3 * drop >= shortest) continue;
    shortest = distance + 3 * drop;
    best = index;
  }
  return best;
};

const takeChain = (marks: Mark[]) => {
  const chain = [marks[0] as Mark];
  const places = [0];
  for (let next = findNext(chain, marks, 1); next >= 0; next = findNext(chain, marks, next + 1)) {
    chain.push(marks[next] as Mark);
    places.push(next);
  }
  // A chain that is too short gives up only its first mark, since the others may belong to a
  // longer one. Either way a mark goes each round, so findLines comes to an end.
  const taken = new Set(chain.length >= FEWEST_MARKS ? places : [0]);
  return { chain, rest: marks.filter((_, index) => !taken.has(index)) };
};

const getMedian = (values: number[]) =>
  values.sort((a, b) => a - b)[Math.floor(values.length / 2)] as number;

/** Numbers the marks by their distances, leaving out those that weren't found. */
const numberMarks = (chain: readonly Mark[], getStep: (at: number) => number) => {
  let number = 0;
  return chain.map((mark, index) => {
    const distance = mark.x - (chain[index - 1]?.x ?? mark.x);
    // At a step of 20, a distance of 41 counts as 2 and leaves a number free for the mark between.
    // The minimum of 1 keeps two marks from sharing a number.
    if (index > 0) number += Math.max(1, Math.round(distance / getStep(number)));
    return number;
  });
};

const toLine = (chain: readonly Mark[]): MarkLine => {
  const steps = chain.slice(1).map((mark, index) => mark.x - (chain[index] as Mark).x);
  const step = getMedian(steps);
  const follow = (numbers: number[], side: "x" | "y") =>
    fitCurve(chain.map((mark, index) => [numbers[index] as number, mark[side]]));

  const firstGuess = follow(
    numberMarks(chain, () => step),
    "x",
  );
  // Numbered anew with the step that the first curve has at each place, because one step for the
  // whole row miscounts gaps where the spacing changes along it.
  const numbers = numberMarks(chain, (at) => getSlope(firstGuess, at));
  return {
    x: follow(numbers, "x"),
    y: follow(numbers, "y"),
    count: (numbers.at(-1) as number) + 1,
  };
};

/** The marks come from left to right. */
export function* findLines(marks: Mark[]) {
  const lines: MarkLine[] = [];
  let rest = marks;
  while (rest.length >= FEWEST_MARKS) {
    const taken = takeChain(rest);
    if (taken.chain.length >= FEWEST_MARKS) lines.push(toLine(taken.chain));
    rest = taken.rest;
    yield;
  }
  return lines;
}

/** A closed outline: its start, then per segment the end point, for curves behind their control points. */
export type Contour = number[][];

export type Point = [number, number];

/**
 * The last two numbers are the end point whatever the kind of segment. A missing segment gives an
 * empty array despite the cast.
 */
export const endOf = (segment: number[] = []) => segment.slice(-2) as Point;

const pairs = (segment: number[]) =>
  Array.from({ length: segment.length / 2 }, (_, at) => segment.slice(2 * at, 2 * at + 2) as Point);

/**
 * The shoelace sum. The square 0,0 to 1,0 to 1,1 to 0,1 gives +1, which is clockwise when y points
 * down.
 */
const signedArea = (points: Point[]) =>
  points.reduce((sum, [x, y], index) => {
    const [nextX, nextY] = points[(index + 1) % points.length] as Point;
    return sum + (x * nextY - nextX * y) / 2;
  }, 0);

/**
 * Replaces each curve by its middle and its end, which is close enough to judge direction and
 * nesting.
 */
const polygonOf = (contour: Contour): Point[] =>
  contour.flatMap((segment, index) => {
    const end = endOf(segment);
    if (segment.length === 2) return [end];
    const points = [endOf(contour[index - 1]), ...pairs(segment)];
    // Bézier weights at the halfway point. A quadratic from 0 to 0 with its control at 10 gives (0
    // + 20 + 0) / 4 = 5.
    const weights = points.length === 3 ? [1, 2, 1] : [1, 3, 3, 1];
    const total = points.length === 3 ? 4 : 8;
    const middle = [0, 1].map((axis) =>
      points.reduce((sum, point, at) => sum + ((weights[at] ?? 0) * (point[axis] ?? 0)) / total, 0),
    ) as Point;
    return [middle, end];
  });

const contains = (polygon: Point[], [x, y]: Point) =>
  polygon.reduce((inside, [x1, y1], index) => {
    const [x2, y2] = polygon[(index + 1) % polygon.length] as Point;
    // Counts crossings to the right of the point; an odd number means inside. Level edges fail the
    // first test, so the division never meets zero.
    const crosses = y1 > y !== y2 > y && x < x1 + ((y - y1) * (x2 - x1)) / (y2 - y1);
    return crosses ? !inside : inside;
  }, false);

/**
 * Walks backwards from the last end point and swaps the controls: [0,0], [1,2,3,4,5,6] becomes
 * [5,6], [3,4,1,2,0,0].
 */
const reverse = (contour: Contour): Contour => {
  const reversed: Contour = [endOf(contour.at(-1))];
  for (let index = contour.length - 1; index > 0; index--) {
    const controls = pairs((contour[index] as number[]).slice(0, -2)).reverse();
    reversed.push([...controls.flat(), ...endOf(contour[index - 1])]);
  }
  return reversed;
};

/** Turns outer contours one way and holes the other, as fonts need it; the contours must not cross. */
export const orient = (contours: Contour[]): Contour[] => {
  const polygons = contours.map(polygonOf);
  return contours.map((contour, index) => {
    const polygon = polygons[index] as Point[];
    // One point is enough to test, as the contours do not cross. Even depth is an outer contour
    // and ends up clockwise; odd depth is a hole.
    const depth = polygons.filter(
      (other) => other !== polygon && contains(other, polygon[0] as Point),
    ).length;
    const isClockwise = signedArea(polygon) > 0;
    return isClockwise === (depth % 2 === 0) ? contour : reverse(contour);
  });
};

const letters: Record<number, string> = { 2: "L", 4: "Q", 6: "C" };

export const toPathData = (contours: Contour[], format: (value: number, axis: number) => number) =>
  contours
    .map((contour) => {
      const segments = contour.map((segment, index) => {
        const letter = index === 0 ? "M" : letters[segment.length];
        return letter + segment.map((value, at) => format(value, at % 2)).join(" ");
      });
      return `${segments.join("")}Z`;
    })
    .join("");

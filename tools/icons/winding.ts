/** A closed outline: its start, then per segment the end point, for curves behind their control point. */
export type Contour = number[][];

type Point = [number, number];

/**
 * Works for both kinds of segment, as the end point comes last in each.
 */
const endOf = (segment: number[]) => segment.slice(-2) as Point;

/**
 * The shoelace formula: the sign tells the direction, positive for (0,0), (1,0), (1,1), (0,1).
 */
const signedArea = (points: Point[]) =>
  points.reduce((sum, [x, y], index) => {
    const [nextX, nextY] = points[(index + 1) % points.length] as Point;
    return sum + (x * nextY - nextX * y) / 2;
  }, 0);

/**
 * Replaces each curve by its point at half way and its end. The first segment must be a bare start
 * point, since a curve needs a predecessor.
 */
const polygonOf = (contour: Contour): Point[] =>
  contour.flatMap((segment, index) => {
    const end = endOf(segment);
    if (segment.length === 2) return [end];
    const start = endOf(contour[index - 1] as number[]);
    const [controlX, controlY] = segment as Point;
    const middle: Point = [
      (start[0] + 2 * controlX + end[0]) / 4,
      (start[1] + 2 * controlY + end[1]) / 4,
    ];
    return [middle, end];
  });

const contains = (polygon: Point[], [x, y]: Point) =>
  polygon.reduce((inside, [x1, y1], index) => {
    const [x2, y2] = polygon[(index + 1) % polygon.length] as Point;
    // Counts edges to the right of the point. The first test skips horizontal edges, so the
    // division never meets zero.
    const crosses = y1 > y !== y2 > y && x < x1 + ((y - y1) * (x2 - x1)) / (y2 - y1);
    return crosses ? !inside : inside;
  }, false);

/**
 * A control point moves to the segment that now ends where its curve began: A, (c, B), D becomes
 * D, B, (c, A).
 */
const reverse = (contour: Contour): Contour => {
  const reversed: Contour = [endOf(contour.at(-1) as number[])];
  for (let index = contour.length - 1; index > 0; index--) {
    const control = (contour[index] as number[]).slice(0, -2);
    reversed.push([...control, ...endOf(contour[index - 1] as number[])]);
  }
  return reversed;
};

/** Turns outer contours one way and holes the other, as fonts need it; the contours must not cross. */
export const orient = (contours: Contour[]): Contour[] => {
  const polygons = contours.map(polygonOf);
  return contours.map((contour, index) => {
    const polygon = polygons[index] as Point[];
    // One point is enough to test, because contours that don't cross lie wholly inside or outside
    // each other.
    const depth = polygons.filter(
      (other) => other !== polygon && contains(other, polygon[0] as Point),
    ).length;
    const isClockwise = signedArea(polygon) > 0;
    // Depth 0 is an outer contour, 1 a hole, 2 an island in it; even depths get a positive area.
    return isClockwise === (depth % 2 === 0) ? contour : reverse(contour);
  });
};

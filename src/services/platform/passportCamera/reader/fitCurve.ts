/** Value, slope and bend at zero. */
export type Curve = [number, number, number];

export const evaluate = ([value, slope, bend]: Curve, at: number): number =>
  value + at * (slope + at * bend);

export const getSlope = ([, slope, bend]: Curve, at: number): number => slope + 2 * bend * at;

/** The parabola that lies closest to the points. */
export const fitCurve = (points: readonly (readonly [at: number, value: number])[]): Curve => {
  // Sets up the equations of least squares: row p sums at^p times 1, at, at² and the value. The
  // points need at least three different positions, or these equations have no single answer.
  const rows = [0, 1, 2].map((power) => {
    const row = [0, 0, 0, 0];
    for (const [at, value] of points) {
      const weight = at ** power;
      row.forEach((sum, column) => {
        row[column] = sum + weight * (column === 3 ? value : at ** column);
      });
    }
    return row;
  });
  rows.forEach((pivot, column) => {
    for (const row of rows) {
      if (row === pivot) continue;
      // Taken before the row changes, since the loop below brings row[column] itself to zero. In
      // the end each pivot stands alone in its column, and one division per row gives the result.
      const factor = (row[column] as number) / (pivot[column] as number);
      row.forEach((value, index) => {
        row[index] = value - factor * (pivot[index] as number);
      });
    }
  });
  return rows.map((row, column) => (row[3] as number) / (row[column] as number)) as Curve;
};

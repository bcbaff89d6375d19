/*
 * Checks how listMonths fills the weeks and counts the months.
 */
import { listMonths } from "./listMonths";

test("weeks begin on the first day of the week", () => {
  // February 2026 begins on a Sunday and has 28 days, so four weeks hold it without a gap.
  const [fromSunday] = listMonths("2026-02-01", 0);
  expect(fromSunday?.weeks).toHaveLength(4);
  expect(fromSunday?.weeks.flat()).not.toContain(null);

  // From Monday on, six empty cells and 28 days make 34, which takes five weeks and leaves one
  // cell over.
  const [fromMonday] = listMonths("2026-02-14", 1);
  expect(fromMonday?.weeks).toHaveLength(5);
  expect(fromMonday?.weeks[0]).toEqual([...Array(6).fill(null), "2026-02-01"]);
  expect(fromMonday?.weeks[4]?.slice(-2)).toEqual(["2026-02-28", null]);
});

test("two years of months begin with today's; none is skipped or repeated after a long one", () => {
  const keys = listMonths("2026-01-31", 1).map(({ monthKey }) => monthKey);
  expect(keys).toHaveLength(24);
  expect(keys.slice(0, 3)).toEqual(["2026-01-01", "2026-02-01", "2026-03-01"]);
  expect(keys.at(-1)).toBe("2027-12-01");
});

import { amount, listOf, placesOf, recordOf, text } from "./schemas";

const read = recordOf(
  { code: text },
  { name: text, seats: listOf(recordOf({ row: amount }, { letter: text })) },
);

test("what fits is given back itself, with its unlisted fields", () => {
  const value = { code: "a", name: null, seats: [{ row: 1, price: {} }], other: [7] };
  expect(read(value)).toBe(value);
});

test("a wrong optional field is left out, however deep it stands, and the value stays as it was", () => {
  const value = { code: "a", name: {}, seats: [{ row: 1, letter: 7 }, { row: 2 }], other: [7] };
  const before = structuredClone(value);
  expect(read(value)).toEqual({ code: "a", seats: [{ row: 1 }, { row: 2 }], other: [7] });
  expect(read({ code: "a", seats: [{ row: 1 }, null] })).toEqual({ code: "a" });
  expect(value).toEqual(before);
});

test("in a list read by position an odd entry leaves its place empty, where nobody needs its fields", () => {
  const list = [{ code: "a" }, null, { code: 7 }, "b", { code: "c" }];
  expect(placesOf(recordOf({}, { code: text }))(list)).toEqual([
    { code: "a" },
    {},
    {},
    {},
    { code: "c" },
  ]);
  expect(placesOf(recordOf({ code: text }))(list)).toBeUndefined();
});

test.each([undefined, null, [], "a", {}, { code: null }, { code: 7 }])(
  "%p doesn't fit",
  (value) => {
    expect(read(value)).toBeUndefined();
  },
);

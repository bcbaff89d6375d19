import { amount, listOf, recordOf, text } from "./schemas";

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

test.each([undefined, null, [], "a", {}, { code: null }, { code: 7 }])(
  "%p doesn't fit",
  (value) => {
    expect(read(value)).toBeUndefined();
  },
);

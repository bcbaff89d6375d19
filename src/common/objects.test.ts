/*
 * Checks the helpers for plain objects: looking up keys and values, building records and sorted
 * lists from tables, and removing empty fields.
 */
import {
  getKeyByValue,
  hasPropertyAndIsTruthy,
  isKeyOfObject,
  isValueOfObject,
  reduceToKeyValueRecord,
  removeEmptyObjects,
  transformObjectAndSort,
} from "./objects";

it("finds members of a table, but nothing that every object has", () => {
  const table = { A: "a", B: "b", C: "b" };
  expect(isKeyOfObject(table, "A")).toBe(true);
  // Every object inherits toString, so a lookup that included the prototype would find it.
  expect(isKeyOfObject(table, "toString")).toBe(false);
  expect(isValueOfObject(table, "b")).toBe(true);
  expect(isValueOfObject(table, "A")).toBe(false);
  // B and C hold the same value; the first key wins.
  expect(getKeyByValue(table, "b")).toBe("B");
  expect(getKeyByValue(table, "c")).toBeUndefined();
  expect(hasPropertyAndIsTruthy({ on: 1 }, "on")).toBe(true);
  expect(hasPropertyAndIsTruthy({ on: 0 }, "on")).toBe(false);
  expect(hasPropertyAndIsTruthy({}, "toString")).toBe(false);
});

it("reduces a list to a record of texts", () => {
  const list = [
    { id: "a", name: "first" },
    { id: "b", name: 2 },
    { id: undefined, name: "nobody" },
    { id: "a", name: "last" },
  ];
  // The entry with a number for its name and the one without an id are left out, and the later "a"
  // replaces the earlier.
  expect(reduceToKeyValueRecord(list, "id", "name")).toEqual({ a: "last" });
  expect(reduceToKeyValueRecord<{ id: string }>(undefined, "id", "id")).toEqual({});
});

it("sorts as the language does and keeps the order of equal names", () => {
  const entries = transformObjectAndSort(
    { z: "Zypern", b: "Same", a: "Same", u: "Österreich", o: "Oman" },
    "de",
  );
  // German sorting puts "Österreich" between "Oman" and "Same", not after "Zypern". Both "Same"
  // entries keep the table's order, b before a.
  expect(entries.map(({ code }) => code)).toEqual(["o", "u", "b", "a", "z"]);
  expect(transformObjectAndSort(undefined, "de")).toEqual([]);
});

it("removes what is empty in records, but no element of a list", () => {
  const date = new Date(0);
  const value = {
    text: "",
    nothing: null,
    nested: { deeper: { missing: undefined } },
    zero: 0,
    off: false,
    list: [],
    filled: [{ text: "" }, null, "", { kept: "x" }],
    date,
  };
  // The nested record goes too, since nothing is left in it once its own fields are removed. List
  // elements keep their places, though records among them are cleaned, and 0, false, the empty
  // list and the date count as content.
  expect(removeEmptyObjects(value)).toEqual({
    zero: 0,
    off: false,
    list: [],
    filled: [{}, null, "", { kept: "x" }],
    date,
  });
  // The input itself must stay unchanged.
  expect(value.text).toBe("");
  expect(removeEmptyObjects(null)).toBeNull();
});

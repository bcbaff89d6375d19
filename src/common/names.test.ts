/*
 * Checks the spelling of names: stray spaces, hyphens, accents and apostrophes. A capital follows
 * an apostrophe only after a single letter, so "O'Connell" but "Marc'hadour".
 */
import { arrayToNameCase, capitalizeFirstLetter, toNameCase } from "./names";

it.each([
  ["  jOHN \n peter-SMITH\t", "John Peter-Smith"],
  ["anna- maria", "Anna-Maria"],
  ["ÖZIL", "Özil"],
  ["élodie-ÉMILIE", "Élodie-Émilie"],
  ["ŁUKASZ 2nd", "Łukasz 2nd"],
  ["SIOBHÁN O'CONNELL-D\u2019ARCY", "Siobhán O'Connell-D\u2019Arcy"],
  ["'S-GRAVENHAGE MARC'HADOUR", "'s-Gravenhage Marc'hadour"],
  ["", ""],
  [undefined, ""],
])("writes %p as %p", (text, expected) => {
  expect(toNameCase(text)).toBe(expected);
});

// Parts that are missing or empty must leave no double space.
it("joins the name parts that are there", () => {
  expect(arrayToNameCase(["DR", null, "", "eva", undefined, "VON ODER"])).toBe("Dr Eva Von Oder");
  expect(capitalizeFirstLetter("oneWay")).toBe("OneWay");
});

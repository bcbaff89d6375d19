import {
  addSpacesBetween,
  addSymbolsBetween,
  convertUmlautsAndTrim,
  removeExtraSpaces,
  sanitizeString,
  trimSpacesAroundHyphen,
} from "./texts";

it("joins the parts that are there, zero included", () => {
  expect(addSpacesBetween(["Dr", null, "", 0, false, undefined, "Smith"])).toBe("Dr 0 Smith");
  expect(addSymbolsBetween(["a", "b"], ", ")).toBe("a, b");
});

it("takes what can't be seen out of typed text and keeps the rest", () => {
  expect(sanitizeString("\u200eZoë\u00a0O’Neill-\u200bÅs\r\nx\u0000")).toBe("Zoë O’Neill-Ås x");
  const email = " first.last+tag_1%a'b@mail-host.example ";
  expect(sanitizeString(email)).toBe(email);
});

it("prepares names for travel documents", () => {
  expect(convertUmlautsAndTrim("Müller-Lüdenscheidt ")).toBe("MuellerLuedenscheidt");
  expect(convertUmlautsAndTrim("ÄÖÜäößẞ")).toBe("AeOeUeaeoessSs");
  expect(removeExtraSpaces(" a \t b\n")).toBe(" a b ");
  expect(trimSpacesAroundHyphen("Anna -\tMaria- Luise")).toBe("Anna-Maria-Luise");
  for (const prepare of [convertUmlautsAndTrim, removeExtraSpaces, trimSpacesAroundHyphen]) {
    expect(prepare(undefined)).toBe("");
  }
});

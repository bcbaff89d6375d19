/*
 * Checks how a display name is put together, by laying a few differing fields over one passenger.
 */
import { languageReady } from "@/i18n/i18n";
import { getDisplayName } from "./getDisplayName";

/**
 * Just one entry, so PROF isn't found and the salutation itself is used.
 */
const salutations = [{ code: "MRS", name: "Mrs" }];
const passenger = { gender: "MALE" as const, firstName: " ANN-marie ", lastName: "de  BOER" };

// Boy, Girl and Infant come straight from `i18n`, so its texts must be loaded first.
beforeAll(() => languageReady);

// The casts let in genders that the type rules out: lower case and empty.
test.each([
  [{ salutation: "mrs", title: "DR", middleName: "eva" }, "Mrs Dr Ann-Marie Eva De Boer"],
  [{ salutation: "chd", gender: "male" as "MALE" }, "Boy Ann-Marie De Boer"],
  [{ salutation: "CHD", gender: "FEMALE" as const }, "Girl Ann-Marie De Boer"],
  [{ salutation: "CHD", gender: "" as "MALE" }, "Ann-Marie De Boer"],
  [{ salutation: "inf" }, "Infant Ann-Marie De Boer"],
  [{ salutation: "PROF" }, "Prof Ann-Marie De Boer"],
  [{}, "Ann-Marie De Boer"],
])("%j", (differences, name) => {
  expect(getDisplayName({ ...passenger, ...differences }, salutations)).toBe(name);
});

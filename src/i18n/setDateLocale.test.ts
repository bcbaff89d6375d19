/*
 * Formats one December day after each of two language changes without naming a locale, so the
 * shared date-fns default must decide.
 */
import { format } from "date-fns";
import { i18n, languageReady } from "./i18n";

test("dates are written in the app's language, not in the device's", async () => {
  await languageReady;
  const nameMonth = async (language: string) => {
    await i18n.changeLanguage(language);
    return format(new Date(2000, 11, 1), "MMMM");
  };
  expect([await nameMonth("de-DE"), await nameMonth("en-GB")]).toEqual(["Dezember", "December"]);
});

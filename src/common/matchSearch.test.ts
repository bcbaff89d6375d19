/*
 * Each case holds the typed text, the searched text and whether it matches. The undefined passed
 * along must be skipped, and an empty search finds every text that is there.
 */
import { matchSearch } from "./matchSearch";

test.each([
  ["Dusseldorf", "Düsseldorf", true],
  ["duesseldorf", "Düsseldorf", true],
  ["DÜSSEL", "Düsseldorf", true],
  ["Du\u0308ssel", "Düsseldorf", true],
  ["Göttingen", "Goettingen", true],
  ["cancun", "Cancún", true],
  ["Cancún", "Cancun", true],
  ["strasse", "Weiße Straße", true],
  ["Straße", "Weisse Strasse", true],
  ["tromso", "Tromsø", true],
  ["izmir", "İzmir", true],
  ["Malaga", "Madeira", false],
  ["madeira ", "Madeira", true],
  ["", "Madeira", true],
])("%j finds %j: %s", (typed, text, isFound) => {
  expect(matchSearch(typed)(undefined, text)).toBe(isFound);
});

/*
 * Checks flags drawn from a lower-case country code and from a currency id.
 */
import { getFlagEmoji, getFlagEmojiFromCurrency } from "./flags";

it("draws flags", () => {
  expect(getFlagEmoji("de")).toBe("🇩🇪");
  expect(getFlagEmojiFromCurrency("EUR")).toBe("🇪🇺");
});

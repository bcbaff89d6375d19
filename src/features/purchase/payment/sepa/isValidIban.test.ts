/*
 * Runs isValidIban over numbers it must accept and others it must refuse, their fault named in the
 * test's title.
 */
import { isValidIban } from "./isValidIban";

test.each([
  "DE89370400440532013000",
  "gb82 west 1234 5698 7654 32",
  "NO9386011117947",
  "LV80BANK0000435195001",
  "MT84 MALT 0110 0001 2345 MTLC AST0 01S",
])("%s is an account", (iban) => {
  expect(isValidIban(iban)).toBe(true);
});

// With 3 and 0 swapped, the 22 signs still fit DE, so it takes the remainder to refuse the first.
test.each([
  ["two digits swapped", "DE89370400440532010300"],
  ["too short for its country", "DE8937040044053201300"],
  ["as long as another country's", "NO89370400440532013000"],
  ["no such country", "XX89370400440532013000"],
  ["a hyphen between its groups", "DE89-3704-0044-0532-0130-00"],
  ["a letter of another alphabet", "DЕ89370400440532013000"],
  ["empty", " "],
])("%s is none", (_fault, iban) => {
  expect(isValidIban(iban)).toBe(false);
});

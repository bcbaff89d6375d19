const AUTO_FILLED_MINIMUM_LENGTH = 5;

/** Digits in groups, with an optional plus in front. */
export const GROUPED_PHONE_NUMBER = /^\+?\d+(?:[ /-]\d+)*$/;

/** Drops brackets around a number's first digits, and what parts two zeros from their country code. */
const uncoverZeros = (text: string): string =>
  text
    .replace(/^\((0[^()]*)\)?/, "$1")
    .replace(/^00\D+(\d*)\)?/, "00$1")
    // Typed key by key, the closing bracket comes when the zeros have become a country code already.
    .replace(/^(\+\d+)\)$/, "$1");

/**
 * Brings a number into the German international form while it is typed. Zeros alone stay as they are: the next
 * digit tells whether they begin another country's code. Numbers with one keep it.
 */
export function normalizePhoneNumber(text: string): string {
  const phoneNumber = uncoverZeros(text);
  if (/^0+$/.test(phoneNumber)) return text;
  if (phoneNumber.startsWith("00")) {
    const digits = phoneNumber.slice(2);
    return /^[1-9]/.test(digits) ? `+${digits}` : `+49${digits.replace(/^0/, "")}`;
  }
  if (phoneNumber.startsWith("0")) return `+49${phoneNumber.slice(1)}`;
  return phoneNumber.startsWith("49") ? `+${phoneNumber}` : phoneNumber;
}

/** A whole number that appears in an empty field at once was filled in by the phone. */
export function parseAutoFilledPhoneNumber(currentText: string, newText: string): string {
  return !currentText && newText.length >= AUTO_FILLED_MINIMUM_LENGTH
    ? newText.replace(/\s/g, "")
    : newText;
}

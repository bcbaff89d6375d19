import { isValidPhoneNumber as isValidInternationalNumber } from "libphonenumber-js";

/**
 * Only numbers that begin with "+" and a country code can be valid. Apart from the other phone
 * helpers, because the parser's number plans are large.
 */
export function isValidPhoneNumber(text: string | undefined): boolean {
  return Boolean(text) && isValidInternationalNumber(text ?? "");
}

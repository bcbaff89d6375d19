import { isValidPhoneNumber as isValidInternationalNumber } from "libphonenumber-js/max";

/**
 * Only numbers that begin with "+" and a country code can be valid. Apart from the other phone
 * helpers, because the parser's number plans are large: for forms that are loaded when they are opened.
 */
export function isValidPhoneNumber(text: string | undefined): boolean {
  return Boolean(text) && isValidInternationalNumber(text ?? "");
}

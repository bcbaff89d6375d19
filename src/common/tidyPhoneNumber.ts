import { parsePhoneNumberFromString } from "libphonenumber-js/max";

/** What people write between the digits of a number, and what copied contacts hide there. */
const SEPARATORS = /[\s()/.\u2212\p{Pd}\p{Cf}]/gu;

const join = (text: string) => text.replace(SEPARATORS, "");

/**
 * The number as it is dialled from anywhere, "+4915123456789" for "0049 (0)151/234 567-89". One that no country
 * has, or without its country code, only loses its separators and a "(0)". What has the right digits in the
 * service's own format stays as it is written, and so does what holds more than a number. Needs the large
 * number plans, too.
 */
export function tidyPhoneNumber(text: string, format: RegExp): string {
  const written = text.trim();
  const digits = join(written);
  if (!/^\+?\d+$/.test(digits)) return written;
  const number = parsePhoneNumberFromString(digits.replace(/^00/, "+"));
  // Only the plans know where the first zero is dialled from abroad, too, as in Italy.
  const dialled = number?.isValid() ? number.number : join(written.replace(/(\d\s*)\(0\)/, "$1"));
  return dialled === digits && format.test(written) ? written : dialled;
}

import { isPersonalKey } from "./sensitiveKeys";

export const HIDDEN = "***";

const LONGEST_TEXT = 10_000;

// Patterns that begin with any number of characters look behind: tried again from each character of a
// long word, they would take a phone seconds.

/** Its values may hold apostrophes, which no encoding touches: "lastName=O'Neill". */
const QUERY_OR_FRAGMENT = /[?#][^\s"'<>=?#]*=[^\s"<>]*/g;
const USER_IN_ADDRESS = /:\/\/[^\s/@]+@/g;
const AUTHORIZATION = /\b(Bearer|Basic)\s+[\w.~+/=-]{8,}/gi;
const SIGNED_TOKEN = /\beyJ[\w-]+(\.[\w-]*)+/g;
/**
 * Also several, joined by commas, each quoted or not. An apostrophe may belong to the name, or be a
 * quotation mark.
 */
const MAIL_ADDRESS =
  /(?<![^\s@"<>])('*)[^\s@"'<>][^\s@"<>]*@[^\s@"'<>]+\.[a-z]{2,}(?:[^\s@"<>]+@[^\s@"'<>]+\.[a-z]{2,})*/gi;
const UUID = "[\\da-f]{8}-[\\da-f]{4}-[\\da-f]{4}-[\\da-f]{4}-[\\da-f]{12}(?![\\w-])";
const OPAQUE_TOKEN = new RegExp(`(?<![\\w-])(?!${UUID})(?=[\\w-]*\\d)[\\w-]{32,}`, "gi");
/** A member of a JSON text, also of one that lies in another JSON text or was cut short. */
const JSON_MEMBER = /(?<!\\)(\\*")([\w-]+)(\\*"\s*:\s*)(\\*")([^"\\]+)/g;
/**
 * Booking codes, document and ticket numbers: six capitals, six to eleven capitals and digits
 * mixed, six digits or more. Flight numbers and the columns of stack lines are let through.
 */
const CODE_OR_NUMBER =
  /(?<!\w|\d:)(?![A-Z][A-Z\d]\d{4}(?!\w))(?:[A-Z]{6}|(?=[A-Z]*\d)(?=\d*[A-Z])[A-Z\d]{6,11}|\d{6,})(?!\w)/g;

export const cleanText = (text: string): string =>
  text
    .slice(0, LONGEST_TEXT)
    .replace(QUERY_OR_FRAGMENT, "")
    .replace(USER_IN_ADDRESS, "://")
    .replace(AUTHORIZATION, `$1 ${HIDDEN}`)
    .replace(SIGNED_TOKEN, HIDDEN)
    .replace(MAIL_ADDRESS, `$1${HIDDEN}`)
    .replace(OPAQUE_TOKEN, HIDDEN)
    .replace(JSON_MEMBER, (member, open, key, colon, quote) =>
      isPersonalKey(key) ? `${open}${key}${colon}${quote}${HIDDEN}` : member,
    )
    .replace(CODE_OR_NUMBER, HIDDEN);

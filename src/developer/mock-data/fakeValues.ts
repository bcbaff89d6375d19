/** Invented values for test records. */

const DIGITS = "0123456789";
/**
 * The seat, ticket and bar code helpers draw from these lists, so a change here changes what all
 * later texts can contain.
 */
const CAPITALS = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";
/**
 * Characters 32 to 126, since the last index is 94: printable ASCII from the space to the tilde.
 */
const PRINTABLE = Array.from({ length: 95 }, (_, index) => String.fromCharCode(32 + index)).join(
  "",
);

const FIRST_NAMES = ["Amelia", "Arthur", "Clara", "Edward", "Grace", "Henry", "Lucy", "Oscar"];
const LAST_NAMES = ["Baker", "Carter", "Fisher", "Hughes", "Mason", "Palmer", "Turner", "Wood"];

/**
 * Math.random stays below 1, so a length of 8 gives 0 to 7.
 */
const fakeIndex = (length: number) => Math.floor(Math.random() * length);
/**
 * Each place is drawn on its own, so characters can repeat and digits can start with zero.
 */
const fakeText = (characters: string, length: number) =>
  Array.from({ length }, () => characters.charAt(fakeIndex(characters.length))).join("");

export const fakeBoolean = () => Math.random() < 0.5;
export const fakeDigits = (length: number) => fakeText(DIGITS, length);
export const fakeLetters = (length: number) => fakeText(CAPITALS, length);
export const fakePrintableText = (length: number) => fakeText(PRINTABLE, length);

export const fakePerson = () => ({
  firstName: FIRST_NAMES[fakeIndex(FIRST_NAMES.length)] ?? "",
  lastName: LAST_NAMES[fakeIndex(LAST_NAMES.length)] ?? "",
});

/** From the first moment on, and before the second. */
export const fakeMoment = (from: Date, to: Date): Date =>
  new Date(from.getTime() + fakeIndex(to.getTime() - from.getTime()));

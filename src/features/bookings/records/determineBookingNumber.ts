const SUFFIX_LENGTH = 9;

/** The booking number in front of the nine characters that some systems append. */
export const determineBookingNumber = (text: string): string =>
  text.trim() ? text.slice(0, -SUFFIX_LENGTH) : "";

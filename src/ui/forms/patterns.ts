const LETTERS_WITH_MARKS =
  "\\u00C0-\\u00CF\\u00D1-\\u00D6\\u00D8-\\u00DC\\u00DF-\\u00EF\\u00F1-\\u00F6\\u00F8-\\u00FC" +
  "\\u00FF-\\u0101\\u0106\\u0107\\u010C\\u010D\\u0116\\u0117\\u012A\\u012B\\u0143\\u0144" +
  "\\u014C\\u014D\\u0152\\u0153\\u015A\\u015B\\u0160\\u0161\\u016A\\u016B\\u0178";

/** What the reservation system takes. The keys name the messages in the "validation" texts. */
export const patterns = {
  alphabetic: {
    key: "regex.alphabetic",
    pattern: new RegExp(`^[ '\\-A-Za-z${LETTERS_WITH_MARKS}]+$`),
  },
  /** A check-in reference, or a booking number that may have an item number. */
  bookingRef: {
    key: "regex.bookingRef",
    pattern: /^(?:[a-zA-Z0-9]{6}|[0-9]{7,8}|[0-9]{7,8}[/-][0-9]{1,2})$/,
  },
  /** Never an error: some flight numbers are possible check-in references. */
  flightNumber: { key: "regex.flightNumber", pattern: /^[a-zA-Z]{2}[0-9]{1,4}[a-zA-Z]?$/ },
  dateOnly: { key: "regex.date", pattern: /^[0-9]{4}-[01][0-9]-[0-9]{2}$/ },
} as const;

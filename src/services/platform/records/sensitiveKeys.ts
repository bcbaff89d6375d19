const PERSONAL =
  /passw|passport|secret|token|jws|jwt|cookie|credential|auth|apikey|signature|booking(ref|code|number|id)|pnr|locator|reservation|ticket|surname|birth|mail|phone|mobile|address|street|document|visa|redress|knowntravel|frequenttravel|iban|bic$|card|cvc|account|barcode|serial|mrz/;

/** Keys ending in "name" hold people's names, except for these. */
const TECHNICAL_NAMES =
  /^(function|screen|event|route|feature|component|operation|app|icon)names?$/;

/** A service's own words may name anybody, and no pattern finds a name in them. */
const SERVER_DATA = /^(response|request|data|payload|body|headers|config|(error)?messages?)$/;

const plain = (key: string) => key.toLowerCase().replace(/[^a-z]/g, "");

export const isPersonalKey = (key: string): boolean => {
  const word = plain(key);
  return PERSONAL.test(word) || (/names?$/.test(word) && !TECHNICAL_NAMES.test(word));
};

export const isServerDataKey = (key: string): boolean => SERVER_DATA.test(plain(key));

/**
 * Their values may look like booking codes or document numbers without being any. Only values of one
 * part count: the id of a boarding pass joins ticket, code and names by "_".
 */
export const isPlainIdentifierKey = (key: string): boolean =>
  /(^pax|id|haul|flighttype|^status|^method|^servicecode)$/.test(plain(key));

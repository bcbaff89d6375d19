/** Letters that keep their stroke or join when accents are taken off. */
const PLAIN_LETTERS: Record<string, string> = {
  ß: "ss",
  ø: "o",
  ł: "l",
  ı: "i",
  đ: "d",
  æ: "ae",
  œ: "oe",
};

const removeAccents = (text: string) =>
  text
    .normalize("NFD")
    .replace(/\p{M}/gu, "")
    .replace(/[ßøłıđæœ]/g, (letter) => PLAIN_LETTERS[letter] ?? letter);

/** People write "Düsseldorf" also as "Dusseldorf" and as "Duesseldorf". */
const listSpellings = (text: string): [string, string] => {
  const lowerCased = text.toLowerCase().normalize("NFC");
  return [removeAccents(lowerCased), removeAccents(lowerCased.replace(/[äöü]/g, "$&e"))];
};

/** Gives the test whether one of several texts contains what was typed, however either is spelt. */
export const matchSearch = (typed: string) => {
  const [plain, german] = listSpellings(typed.trim());
  return (...texts: (string | null | undefined)[]): boolean =>
    texts.some((text) => {
      if (!text) return false;
      const [plainText, germanText] = listSpellings(text);
      return plainText.includes(plain) || germanText.includes(german);
    });
};

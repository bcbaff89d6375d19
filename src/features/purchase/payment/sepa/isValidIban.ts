/** Codes of the countries that use these account numbers, by the length that theirs have. */
const countriesByLength: Record<number, string> = {
  15: "NO",
  16: "BE",
  18: "DK FI FK FO GL NL SD",
  19: "MK SI",
  20: "AT BA EE KZ LT LU MN XK",
  21: "CH HR LI LV",
  22: "BG BH CR DE GB GE IE ME RS VA",
  23: "AE GI IL IQ OM SO TL",
  24: "AD CZ ES MD PK RO SA SE SK TN VG",
  25: "AO CV GW LY MZ PT ST",
  26: "DZ IR IS TR",
  27: "BI CF CG CM DJ FR GA GQ GR IT KM MC MG MR SM TD",
  28: "AL AZ BF BJ BY CI CY DO GT HN HU LB MA ML NE NI PL SN SV TG",
  29: "BR EG PS QA UA",
  30: "JO KW MU YE",
  31: "MT SC",
  32: "LC",
  33: "RU",
};

export const normalizeIban = (text: string) => text.replace(/\s/g, "").toUpperCase();

/** Checks the length for the country and the check digits. Blanks and small letters don't matter. */
export const isValidIban = (text: string): boolean => {
  const iban = normalizeIban(text);
  if (!/^[A-Z]{2}[A-Z\d]*$/.test(iban)) return false;
  if (!countriesByLength[iban.length]?.split(" ").includes(iban.slice(0, 2))) return false;

  // Letters count as 10 to 35; the whole number has too many digits to divide it at once.
  const digits = [...iban.slice(4), ...iban.slice(0, 4)].map((sign) => Number.parseInt(sign, 36));
  const remainder = [...digits.join("")].reduce(
    (rest, digit) => (rest * 10 + Number(digit)) % 97,
    0,
  );
  return remainder === 1;
};

import { parse } from "mrz";
import type { ScannedDate, ScannedPassport } from "../ScannedPassport";

const sexes: Record<string, ScannedPassport["sex"]> = { female: "FEMALE", male: "MALE" };

/** The only country with a shorter code in passports than elsewhere. */
const toCountry = (code: string) => (code === "D" ? "DEU" : code);

const toNumber = (text: string) => (/^\d+$/.test(text) ? Number(text) : undefined);

/** From "yyMMdd"; fillers stand for what isn't known. */
const toDate = (text: string): ScannedDate => {
  const year = toNumber(text.slice(0, 2));
  return {
    year: year === undefined ? undefined : 2000 + year,
    month: toNumber(text.slice(2, 4)),
    day: toNumber(text.slice(4, 6)),
  };
};

const toPastDate = (text: string, today: Date): ScannedDate => {
  const date = toDate(text);
  const { year, month = 1, day = 1 } = date;
  const isAhead = year !== undefined && new Date(year, month - 1, day) > today;
  return isAhead ? { ...date, year: year - 100 } : date;
};

const NUMBER_LENGTH = 9;
const twins: Record<string, string> = { O: "0", "0": "O" };

/**
 * An O and a zero look alike, and a document's number may hold both. The check digits tell which one it
 * is, unless they allow several.
 */
const parseLines = (upper: string, lower: string) => {
  const result = parse([upper, lower]);
  if (result.valid) return result.fields;
  const others = [...lower.slice(0, NUMBER_LENGTH)].flatMap((mark, index) =>
    mark in twins
      ? [parse([upper, lower.slice(0, index) + twins[mark] + lower.slice(index + 1)])]
      : [],
  );
  const [only, second] = others.filter(({ valid }) => valid);
  return second ? undefined : only?.fields;
};

/** Nothing unless all check digits hold. */
export const parsePassport = (
  upper: string,
  lower: string,
  today: Date,
): ScannedPassport | undefined => {
  if (!upper || !lower) return undefined;
  const fields = parseLines(upper, lower);
  if (!fields) return undefined;
  const { lastName, documentNumber, issuingState, nationality, birthDate, expirationDate } = fields;
  const isComplete =
    lastName && documentNumber && issuingState && nationality && birthDate && expirationDate;
  if (!isComplete) return undefined;
  return {
    firstName: fields.firstName ?? "",
    lastName,
    sex: sexes[fields.sex ?? ""] ?? "UNDISCLOSED",
    dateOfBirth: toPastDate(birthDate, today),
    dateOfExpiry: toDate(expirationDate),
    documentNumber,
    issuingCountryIso: toCountry(issuingState),
    nationality: toCountry(nationality),
  };
};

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

/** Stands in a document's number for an O or a zero, which look alike. */
export const O_OR_ZERO = "?";

function* listReadings(line: string): Generator<string> {
  if (!line.includes(O_OR_ZERO)) return yield line;
  for (const mark of "0O") yield* listReadings(line.replace(O_OR_ZERO, mark));
}

/** The check digits tell an O from a zero, unless they allow several readings. */
const parseLines = (upper: string, lower: string) => {
  let found: ReturnType<typeof parse> | undefined;
  for (const reading of listReadings(lower)) {
    const result = parse([upper, reading]);
    if (!result.valid) continue;
    if (found) return undefined;
    found = result;
  }
  return found?.fields;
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
  // A blank stands for a filler: inside a number, that is a mark which wasn't seen.
  if (!isComplete || documentNumber.includes(" ")) return undefined;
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

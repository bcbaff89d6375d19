/*
 * Puts a passenger's name together from salutation, title and names, skipping what is missing.
 * Infants and children get a translated word, others an entry of the given list. The words are
 * read from `i18n` at the time of the call, so a component has to render again after a change of
 * language.
 */
import { toNameCase } from "@/common/names";
import { isTruthy } from "@/common/truthiness";
import { i18n } from "@/i18n/i18n";
import { type BookingPax, Salutation } from "../records/BookingPax";

/** The salutations of the current language. */
export type SalutationTexts = readonly { code: string; name: string }[];

type NamedPassenger = Pick<
  BookingPax,
  "salutation" | "gender" | "title" | "firstName" | "middleName" | "lastName"
>;

function getSalutationText(
  { salutation, gender }: NamedPassenger,
  salutations: SalutationTexts,
): string | null | undefined {
  // Only this side is put in upper case, so the list's codes have to be in upper case already.
  const code = salutation?.toUpperCase();
  if (code === Salutation.Inf) return i18n.t("general:pax_infant");
  if (code === Salutation.Chd) {
    // Without a gender neither word can be chosen, and the name goes without one.
    if (!gender) return undefined;
    return i18n.t(gender.toUpperCase() === "MALE" ? "general:pax_boy" : "general:pax_girl");
  }
  // A code that the list lacks is used itself: PROF ends up as "Prof".
  return salutations.find((entry) => entry.code === code)?.name ?? salutation;
}

/** The full name as a list of passengers shows it. */
export function getDisplayName(passenger: NamedPassenger, salutations: SalutationTexts): string {
  const { title, firstName, middleName, lastName } = passenger;
  const parts = [getSalutationText(passenger, salutations), title, firstName, middleName, lastName];
  // Empty parts go before the joining, so they leave no double space.
  return toNameCase(parts.filter(isTruthy).join(" "));
}

/*
 * Holds the wording of the check-in in both languages and the taps that lead through its
 * confirmations. confirmSteps picks the texts by language and confirms one page after another,
 * going on only when the heading of the next is there.
 */
import type { Page } from "playwright-core";
import type { Language } from "./harness";
import { tapDeliberately } from "./waitOutDoubleTap";

/**
 * The keys must be the same in both languages, since texts are looked up by language. The order of
 * confirmations is the order in which confirmSteps expects the pages. copy is a pattern because
 * the German name has the reference number in its middle, while the English one is matched by its
 * beginning.
 */
export const checkInTexts = {
  "en-GB": {
    title: "Passenger selection",
    continue: "Continue",
    add: "Add personal data",
    email: "Email address",
    phone: "Phone number",
    forAll: "Use contact details for all passengers",
    done: "Done",
    nationality: "Nationality",
    residence: "Country of residence",
    country: "Denmark",
    personalData: "Provide all personal data required for check-in.",
    confirmations: ["Dangerous and prohibited items", "Confirm entry regulations"],
    confirm: "Confirm & continue",
    success: "Check-in successful",
    furtherSteps: "However, there are further actions needed.",
    passes: "View boarding pass",
    close: "Close",
    overview: "Check-in Overview",
    closed: "Check-in closed",
    question: "Leave online check-in?",
    leave: "Leave",
    stay: "Continue",
    notSaved: "we aren't able to save the passenger details",
    incomplete: "Check-in incomplete",
    refused: "could not be checked-in successfully: Clara Reisinger.",
    copy: /^Copy reference number/,
    copied: "Copied",
  },
  "de-DE": {
    title: "Passagiere auswählen",
    continue: "Weiter",
    add: "Persönliche Daten hinzufügen",
    email: "E-Mail-Adresse",
    phone: "Telefonnummer",
    forAll: "Kontaktdaten für alle Passagiere verwenden",
    done: "Fertig",
    nationality: "Staatsangehörigkeit",
    residence: "Wohnsitzland",
    country: "Dänemark",
    personalData: "Geben Sie alle für den Check-in erforderlichen persönlichen Daten an.",
    confirmations: ["Gefährliche und verbotene Gegenstände", "Einreisebestimmungen bestätigen"],
    confirm: "Zustimmen & weiter",
    success: "Check-in erfolgreich",
    furtherSteps: "Es sind jedoch weitere Schritte erforderlich.",
    passes: "Boarding-Pass anzeigen",
    close: "Schließen",
    overview: "Check-in Übersicht",
    closed: "Check-in geschlossen",
    question: "Online Check-in verlassen?",
    leave: "Verlassen",
    stay: "Fortsetzen",
    notSaved: "konnten die Passagierdaten nicht gespeichert werden",
    incomplete: "Check-in unvollständig",
    refused: "nicht eingecheckt werden konnten: Clara Reisinger.",
    copy: /^Referenznummer .* kopieren$/,
    copied: "Kopiert",
  },
};

/**
 * first() settles the case of several buttons with this name, which a tap would otherwise refuse.
 */
export const press = (page: Page, name: string) =>
  tapDeliberately(page.getByRole("button", { name, exact: true }).first());

/** From the dangerous goods to the last confirmation. */
export const confirmSteps = async (page: Page, language: Language) => {
  const { confirmations, confirm } = checkInTexts[language];
  for (const title of confirmations) {
    // The button has the same name on each page, so without this wait the second tap could land on
    // the first page again.
    await page.getByRole("heading", { name: title }).waitFor();
    await press(page, confirm);
  }
};

/*
 * Walks through the passport step of the check-in in German and English and in several window
 * sizes. Passports on file are corrected and deleted, new ones are typed or scanned, and a
 * nationality that isn't on file is asked for. takeSteps binds the common actions to one page and
 * language; openPassportStep passes the earlier check-in screens first and returns those actions
 * with the page. Many screens are also searched for cut-off texts on the way.
 */
import type { Page } from "playwright-core";
import { findText } from "../sandbox/texts";
import { chooseDate } from "./helpers/bookingForm";
import { checkInTexts } from "./helpers/checkInSteps";
import { chooseFromList } from "./helpers/chooseFromList";
import { findCutTexts } from "./helpers/findCutTexts";
import { control, type Language } from "./helpers/harness";
import { openCheckIn } from "./helpers/openCheckIn";
import {
  LONGER_THAN_DOUBLE_TAP,
  tapDeliberately,
  waitOutDoubleTap,
} from "./helpers/waitOutDoubleTap";

const smallPhone = { width: 360, height: 640 };
const phone = { width: 412, height: 915 };
const laptop = { width: 1280, height: 800 };

const ownTexts = {
  "en-GB": {
    edit: "Edit",
    names: "First and middle names",
    lastName: "Last name",
    number: "Document number",
    issuer: "Country of issue",
  },
  "de-DE": {
    edit: "Bearbeiten",
    names: "Vornamen",
    lastName: "Nachname",
    number: "Dokumentennummer",
    issuer: "Ausstellungsland",
  },
};

/**
 * Gives the tests actions that find buttons and fields by their visible names, so the same steps
 * run in either language.
 */
const takeSteps = (page: Page, language: Language) => {
  // The labels of this step are spread last, so a key that both tables hold takes its value from
  // ownTexts.
  const texts = { ...checkInTexts[language], ...ownTexts[language] };
  const t = (key: string) => findText(language === "de-DE" ? "de" : "en", key);
  // Buttons that are in the page but hidden are dropped before the first match is taken, as a name
  // such as the one for going on can occur on more than one screen.
  const tap = (name: string) =>
    tapDeliberately(
      page.getByRole("button", { name, exact: true }).filter({ visible: true }).first(),
    );
  const fill = (name: string, text: string) =>
    page.getByRole("textbox", { name }).filter({ visible: true }).fill(text);

  return {
    texts,
    t,
    tap,
    fill,
    // Waiting for a screen and checking its layout belong together here: once the heading is
    // there, no text may be cut off.
    whenOpen: async (title: string) => {
      await page.getByRole("heading", { name: title, exact: true }).last().waitFor();
      expect(await findCutTexts(page)).toEqual([]);
    },
    getPassport: (name: string) =>
      page.locator("[data-testid^=oci_pax_document_card_]").filter({ hasText: name }).first(),
    // Issuer and nationality are filled with the same country, which is why a saved card can show
    // its name twice.
    chooseCountry: (field: string) => chooseFromList(page, field, texts.country, texts.country),
    /** What the form takes as text. */
    typePassport: async (names: string, lastName: string) => {
      // Dates and countries are picked rather than typed, so a test adds them with chooseDate and
      // chooseCountry before it saves.
      await fill(texts.names, names);
      await fill(texts.lastName, lastName);
      await fill(texts.number, "P4820771");
    },
    // Lets one PATCH to the deliveries fail in the way the given object says, such as a status of
    // 409 or a dropped connection. As it counts once, the next attempt goes through. The failure
    // is spread last and can therefore replace the defaults, and the delay keeps the refusal from
    // arriving within the double-tap time.
    failOnce: (failure: object) =>
      control("PUT", "faults", [
        {
          path: "/services/deliveries",
          method: "PATCH",
          delayMs: LONGER_THAN_DOUBLE_TAP,
          times: 1,
          ...failure,
        },
      ]),
    whenRefused: () => page.getByRole("alert").filter({ visible: true }).waitFor(),
  };
};

const foreignTrips = { features: ["feature/ociNonSchengen" as const] };
/** Of a couple whose documents are all on file. */
const openPassportStep = async (options: {
  language: Language;
  size: typeof phone;
  camera?: string;
}) => {
  // The feature is spread last, so the caller's options can't switch it off.
  const { page } = await openCheckIn("documents-on-file", { ...options, ...foreignTrips });
  const steps = takeSteps(page, options.language);
  const { texts, t, tap, whenOpen } = steps;
  await page.getByText(texts.title).waitFor();
  await tap(texts.continue);
  await page.getByText("leonie.vermeulen@mail.example").waitFor();
  // The screens come in this order, and each heading is awaited before the next press, so that no
  // press lands on the screen before. The last entry is the passport step itself, where the tests
  // take over.
  for (const step of ["usDestinationsHub", "emergencyContact", "tsaPreCheck", "passportStep"]) {
    await tap(texts.continue);
    await whenOpen(t(`${step}/title`));
  }
  return { page, ...steps };
};

const expiryField = "document_add_manual_modal_expiry_date";
const birthField = "document_add_manual_modal_date_picker_birth";
/**
 * Three years after the current one, so the passport is still valid whenever the tests run: in
 * 2026 this gives 2029-04-12.
 */
const expiry = `${new Date().getFullYear() + 3}-04-12`;

test.each<[Language, typeof phone]>([
  ["de-DE", smallPhone],
  ["en-GB", phone],
])("%s: passports on file are corrected, deleted and typed anew", async (language, size) => {
  const { page, ...steps } = await openPassportStep({ language, size });
  const { texts, t, tap, whenOpen, getPassport } = steps;

  await getPassport("Leonie").getByRole("button", { name: texts.edit }).tap();
  await whenOpen(t("travelDocumentDataManually/header/title"));
  // The hyphen is what the format error is about; with a space in its place the same names are
  // accepted below.
  await steps.fill(texts.names, "Leonie Anne-Marit");
  await steps.fill(texts.number, "C7K41PX93");
  await page.getByText(t("travelDocumentDataManually/firstNames/error/invalidFormat")).waitFor();
  await steps.fill(texts.names, "Leonie Anne Marit");
  // The first attempt to save is refused and the form stays open with its entries, so pressing
  // Done again is enough to save them.
  await steps.failOnce({ status: 409 });
  await tap(texts.done);
  await steps.whenRefused();
  expect(await findCutTexts(page)).toEqual([]);
  await tap(texts.done);
  await getPassport("Leonie").getByText("C7K41PX93").waitFor();

  const deleteText = t("travelDocumentDataManually/button/delete");
  await getPassport("Tarek").getByRole("button", { name: texts.edit }).tap();
  await steps.failOnce({ drop: true });
  // The first pass meets the dropped connection and ends with an alert, the second one deletes the
  // passport. The question has to be confirmed anew in both.
  for (const isRefused of [true, false]) {
    await tap(deleteText);
    // The dialog's button has the same text as the one that opened it, so the second press waits
    // until it can't be taken for a double tap.
    await waitOutDoubleTap(page);
    await page.getByRole("dialog").getByRole("button", { name: deleteText }).tap();
    if (isRefused) await steps.whenRefused();
  }
  await tap(t("passportStep/add"));
  await whenOpen(t("documentEntryStep/title"));
  await tap(t("documentEntryStep/button/scan"));
  await page.getByRole("dialog", { name: t("passportScanStep/title") }).waitFor();
  await tap(t("passportScanTermsStep/button/accept"));
  // This run was opened without a camera, so the scanner ends in a question about camera access.
  // Cancelling it leads back to where typing by hand is offered.
  await page
    .getByRole("alertdialog", { name: t("passportScanOverviewStep/noCameraAccess") })
    .getByRole("button", { name: t("buttons/cancel") })
    .tap();
  await tap(t("documentEntryStep/button/manual"));
  await steps.typePassport("Tarek", "Vermeulen");
  await steps.chooseCountry(texts.issuer);
  await chooseDate(page, expiryField, expiry);
  await tap(texts.done);
  await getPassport("Tarek").getByText(expiry).waitFor();
  await getPassport("Tarek").getByText(texts.country).waitFor();

  await tap(texts.continue);
  await page.getByRole("heading", { name: texts.confirmations[0] }).waitFor();
  await tap(texts.confirm);
  await page.getByRole("heading", { name: texts.success }).waitFor();
});

test.each<[Language, typeof phone]>([
  ["de-DE", phone],
  ["en-GB", smallPhone],
])("%s: whoever has no nationality on file gives it with the passport", async (language, size) => {
  const { page } = await openCheckIn("united-states", { language, size, ...foreignTrips });
  const steps = takeSteps(page, language);
  const { texts, t, tap, whenOpen, getPassport } = steps;
  await whenOpen(t("entryScreen/headline"));
  await tap(texts.continue);
  // Three switches are tapped to take these passengers out of the check-in, so the following
  // screens deal with the remaining one.
  for (const name of [/Lorenz/, /Yuki/, /Grace/]) await page.getByRole("switch", { name }).tap();
  await tap(texts.continue);
  await page.getByText("idris.falana@mail.example").waitFor();
  await tap(texts.continue);
  await tap(t("usDestinationsHub/addDestination"));
  await tap(t("usDestinationsSelection/RegulatoryAddressTransit"));
  await page.getByText(t("usDestinationsHub/transit")).waitFor();
  await tap(texts.continue);
  await tap(t("emergencyContact/add"));
  await tap(t("emergencyContactDecision/no"));
  await page.getByText(t("emergencyContact/noEmergencyContact")).waitFor();
  await tap(texts.continue);
  await tap(t("buttons/skip"));

  await whenOpen(t("passportStep/title"));
  await tap(t("passportStep/add"));
  await tap(t("documentEntryStep/button/manual"));
  await steps.typePassport("Idris Kola", "Falana");
  await chooseDate(page, birthField, "1991-08-30");
  await steps.chooseCountry(texts.issuer);
  await chooseDate(page, expiryField, expiry);
  const saveButton = page.getByRole("button", { name: texts.done }).filter({ visible: true });
  // All but the nationality is filled in by now. The form must not be saved without it, so the
  // button stays disabled until the next step.
  expect(await saveButton.isDisabled()).toBe(true);
  await steps.chooseCountry(texts.nationality);
  await tap(texts.done);
  await getPassport("Idris").getByText("1991-08-30").waitFor();
  // Once as the country of issue and once as the nationality.
  expect(await getPassport("Idris").getByText(texts.country).count()).toBe(2);
  await tap(texts.continue);

  await page.getByText(t("entryScreen/visa")).last().waitFor();
  expect(await findCutTexts(page)).toEqual([]);
  await tap(texts.continue);
  await page.getByRole("heading", { name: texts.confirmations[0] }).waitFor();
  await tap(texts.confirm);
  // The others of the booking weren't to be checked in.
  await page.getByRole("heading", { name: texts.success }).waitFor();
});

test.each<[Language, typeof phone, string]>([
  ["de-DE", smallPhone, "passport-tilted"],
  ["en-GB", phone, "passport-tilted"],
  ["en-GB", laptop, "passport-on-laptop"],
])("%s: a passport is scanned, scanned again and saved", async (language, size, camera) => {
  const { page, ...steps } = await openPassportStep({ language, size, camera });
  const { texts, t, tap, whenOpen, getPassport } = steps;
  const deleteText = t("travelDocumentDataManually/button/delete");
  // The passport on file is deleted first, and a scanned one is then added in its place.
  await getPassport("Tarek").getByRole("button", { name: texts.edit }).tap();
  await tap(deleteText);
  await waitOutDoubleTap(page);
  await page.getByRole("dialog").getByRole("button", { name: deleteText }).tap();

  await tap(t("passportStep/add"));
  await whenOpen(t("documentEntryStep/title"));
  await tap(t("documentEntryStep/button/scan"));
  await tap(t("passportScanTermsStep/button/accept"));
  await whenOpen(t("travelDocumentScanResultStep/title"));
  await getPassport("OKAFOR").getByText("A08123456").waitFor();
  const manualButton = page.getByRole("button", {
    name: t("travelDocumentScanResultStep/button/enterManually"),
  });
  // Typing by hand isn't offered with the first result, but only once a second scan has been made.
  expect(await manualButton.count()).toBe(0);
  await tap(t("travelDocumentScanResultStep/button/scanAgain"));
  // The second scan runs from the camera to its result within this wait, hence the longer limit of
  // 30 seconds.
  await manualButton.waitFor({ timeout: 30_000 });
  expect(await findCutTexts(page)).toEqual([]);
  await tap(t("buttons/save"));
  // The saved card carries the name that the camera read, not the one the passenger had on file.
  await getPassport("OKAFOR").getByRole("button", { name: texts.edit }).waitFor();
});

/*
 * Takes passengers through the document steps of the check-in: the address at the destination, the
 * emergency contact, the numbers of the tsaPreCheck step and the passports. The first test
 * changes, shares and deletes what is already on file, the second enters one address and one
 * contact for the whole party and skips the numbers. Both work through the functions that
 * takeSteps binds to a page and a language. A step has to be awaited by its heading before its
 * cards are used, because the steps share the same cards and buttons.
 */
import type { Page } from "playwright-core";
import { findText } from "../sandbox/texts";
import { checkInTexts, press } from "./helpers/checkInSteps";
import { findCutTexts } from "./helpers/findCutTexts";
import { control, type Language } from "./helpers/harness";
import { openCheckIn } from "./helpers/openCheckIn";
import { LONGER_THAN_DOUBLE_TAP, waitOutDoubleTap } from "./helpers/waitOutDoubleTap";

const smallPhone = { width: 360, height: 640 };
const phone = { width: 412, height: 915 };

const ownTexts = {
  "en-GB": { save: "Save", edit: "Edit", remove: "Delete emergency contact" },
  "de-DE": { save: "Speichern", edit: "Bearbeiten", remove: "Notfallkontakt löschen" },
};

/** What a passenger does in the document steps, by the content keys of their texts. */
const takeSteps = (page: Page, language: Language) => {
  const own = ownTexts[language];
  // Any language but German gets the English texts.
  const t = (key: string) => findText(language === "de-DE" ? "de" : "en", key);
  const visible = (name: string) =>
    page.getByRole("button", { name, exact: true }).filter({ visible: true });
  // Only the start of the test id is compared. Of several matches the last in document order is
  // taken, so an inner element wins over the one around it.
  const getCard = (name: string) =>
    page.locator("[data-testid^=oci_paxinfocard]").filter({ hasText: name, visible: true }).last();

  return {
    own,
    t,
    visible,
    getCard,
    // Besides waiting, this checks the opened step for cut texts, so a step entered without it
    // goes unchecked at this screen size.
    whenOpen: async (titleKey: string) => {
      await page
        .getByRole("heading", { name: t(titleKey), exact: true })
        .last()
        .waitFor();
      expect(await findCutTexts(page)).toEqual([]);
    },
    /** The steps share their button, which takes a press right after the last one for a double one. */
    leave: async (button: string) => {
      await waitOutDoubleTap(page);
      await visible(button).tap();
    },
    edit: (name: string) => getCard(name).getByRole("button", { name: own.edit }).tap(),
    choose: (key: string) => visible(t(key)).tap(),
    // The text may be just a part of the field's name, but it has to lead to a single field:
    // Playwright refuses to fill when several match.
    fill: (key: string, text: string) => page.getByRole("textbox", { name: t(key) }).fill(text),
    chooseState: async (name: string) => {
      const label = t("usDestinationsSelection/typeAddress/state");
      await page.getByRole("button", { name: label }).filter({ visible: true }).tap();
      const sheet = page.getByRole("dialog", { name: label });
      await sheet.getByRole("textbox").fill(name);
      await sheet.getByRole("button", { name, exact: true }).tap();
      // The next tap would otherwise meet the sheet while it is still closing.
      await sheet.waitFor({ state: "detached" });
    },
    giveToAll: (key: string) => page.getByRole("switch", { name: t(key) }).tap(),
    /** The first write fails, and the form keeps what was entered until the second one. */
    saveTwice: async (button: string, failure: object = { status: 409 }) => {
      const fault = { path: "/services/deliveries", method: "PATCH", times: 1, ...failure };
      // The delay brings the alert later than a double tap can last, so the second press needs no
      // wait of its own. A given failure replaces the default as a whole: with { drop: true } no
      // status 409 is sent along. As the fault holds for one PATCH, the second write goes through.
      await control("PUT", "faults", [{ ...fault, delayMs: LONGER_THAN_DOUBLE_TAP }]);
      await visible(button).tap();
      await page.getByRole("alert").filter({ visible: true }).waitFor();
      expect(await findCutTexts(page)).toEqual([]);
      await visible(button).tap();
    },
  };
};

const foreignTrips = { features: ["feature/ociNonSchengen" as const] };

// The other test pairs languages and sizes the other way round, so together they show both
// languages on both phones.
test.each<[Language, typeof phone]>([
  ["de-DE", smallPhone],
  ["en-GB", phone],
])("%s: what is on file can be changed and deleted on the way to the passes", async (...given) => {
  const [language, size] = given;
  const { page } = await openCheckIn("documents-on-file", { language, size, ...foreignTrips });
  const texts = checkInTexts[language];
  const steps = takeSteps(page, language);
  const { own, t, visible, getCard, whenOpen, edit, choose, fill } = steps;
  await page.getByText(texts.title).waitFor();
  await press(page, texts.continue);
  await page.getByText("leonie.vermeulen@mail.example").waitFor();
  await steps.leave(texts.continue);

  await whenOpen("usDestinationsHub/title");
  await getCard("Tarek").getByText(t("usDestinationsHub/transit")).waitFor();
  await edit("Leonie");
  await choose("usDestinationsSelection/RegulatoryAddressResidence");
  await whenOpen("usDestinationsSelection/typeAddress/title");
  await fill("usDestinationsSelection/typeAddress/city", "Henderson");
  await steps.saveTwice(own.save);
  // Just the city was typed. The street, the state and the postcode come from what was on file, so
  // this also proves that the form was filled in beforehand.
  await getCard("Leonie").getByText("1200 Desert Willow Road, Henderson, Nevada, 89109").waitFor();

  await edit("Tarek");
  await choose("usDestinationsSelection/RegulatoryAddressCar");
  await whenOpen("usDestinationsSelection/typeCar/title");
  await fill("usDestinationsSelection/typeCar/route", "Route 66");
  await steps.chooseState("Illinois");
  await fill("usDestinationsSelection/typeCar/zipCode", "60601");
  // Switched on in Tarek's form, this also replaces the address Leonie has just saved, which is
  // why both cards are checked.
  await steps.giveToAll("usDestinationsSelection/useDestinationForAllPassengers");
  await steps.saveTwice(own.save, { drop: true });
  for (const name of ["Leonie", "Tarek"]) {
    await getCard(name).getByText("Route 66, Illinois, 60601").waitFor();
  }

  await edit("Tarek");
  await choose("usDestinationsSelection/RegulatoryAddressCruise");
  await whenOpen("usDestinationsSelection/typeCruise/title");
  await fill("usDestinationsSelection/typeCruise/ship", "MS Aurora");
  await fill("usDestinationsSelection/typeCruise/city", "Seattle");
  await steps.chooseState("Washington");
  // The switch is left alone this time, so the cruise is expected on Tarek's card.
  await visible(own.save).tap();
  await getCard("Tarek").getByText("MS Aurora, Seattle, Washington").waitFor();
  await edit("Leonie");
  // Transit has no form to fill in: choosing it is already the write, so the choice itself is
  // pressed twice.
  await steps.saveTwice(t("usDestinationsSelection/RegulatoryAddressTransit"));
  await getCard("Leonie").getByText(t("usDestinationsHub/transit")).waitFor();
  await steps.leave(texts.continue);

  await whenOpen("emergencyContact/title");
  await edit("Leonie");
  await whenOpen("emergencyContactDecision/title");
  await choose("emergencyContactDecision/yes");
  await steps.saveTwice(own.remove);
  // After the deletion the card offers to add a contact instead of editing one.
  await getCard("Leonie")
    .getByRole("button", { name: t("emergencyContact/add") })
    .tap();
  await choose("emergencyContactDecision/yes");
  await fill("emergencyContactInput/name/title", "Joris");
  await fill("emergencyContactInput/lastName/title", "Claes");
  // The blanks are dropped on the way: the cards are expected to show 0031201234567.
  await fill("emergencyContactInput/phone/title", "0031 20 1234567");
  await steps.giveToAll("emergencyContactInput/useDestinationForAllPassengers");
  await steps.saveTwice(own.save);
  for (const name of ["Leonie", "Tarek"]) {
    await getCard(name).getByText("Joris Claes, 0031201234567").waitFor();
  }
  await edit("Tarek");
  // Declining a contact is written at once, too, and takes the shared one away from Tarek.
  await steps.saveTwice(t("emergencyContactDecision/no"));
  await getCard("Tarek").getByText(t("emergencyContact/noEmergencyContact")).waitFor();
  await steps.leave(texts.continue);

  await whenOpen("tsaPreCheck/title");
  await edit("Leonie");
  await fill("tsa/ktn/title", "987654321");
  await fill("tsa/redress/title", "7654321");
  await steps.saveTwice(own.save);
  await getCard("Leonie").getByText("987654321").waitFor();
  // The match has to be exact, since "7654321" is also the end of "987654321".
  await getCard("Leonie").getByText("7654321", { exact: true }).waitFor();
  await edit("Tarek");
  // Saving the emptied field leaves Tarek without a number, so his card offers to add one again.
  await fill("tsa/redress/title", "");
  await visible(own.save).tap();
  await getCard("Tarek")
    .getByRole("button", { name: t("tsaPreCheck/add") })
    .waitFor();
  await steps.leave(texts.continue);

  await whenOpen("passportStep/title");
  await steps.leave(texts.continue);
  await page.getByRole("heading", { name: texts.confirmations[0] }).waitFor();
  await steps.leave(texts.confirm);
  await page.getByRole("heading", { name: texts.success }).waitFor();
});

test.each<[Language, typeof phone]>([
  ["de-DE", phone],
  ["en-GB", smallPhone],
])("%s: one address and one contact do for all, and the numbers can wait", async (...given) => {
  const [language, size] = given;
  const { page } = await openCheckIn("united-states", { language, size, ...foreignTrips });
  const texts = checkInTexts[language];
  const steps = takeSteps(page, language);
  const { own, t, visible, getCard, whenOpen, choose, fill } = steps;
  await whenOpen("entryScreen/headline");
  await steps.leave(texts.continue);
  await page.getByText(texts.title).waitFor();
  await steps.leave(texts.continue);
  await page.getByText("lorenz.achterberg@mail.example").waitFor();
  await steps.leave(texts.continue);

  await whenOpen("usDestinationsHub/title");
  // Needs no name because the card has a single button as long as nothing has been entered.
  await getCard("Yuki").getByRole("button").tap();
  await choose("usDestinationsSelection/RegulatoryAddressResidence");
  await fill("usDestinationsSelection/typeAddress/streetNumber", "1 Ocean Drive");
  await fill("usDestinationsSelection/typeAddress/city", "Miami");
  await steps.chooseState("Florida");
  await fill("usDestinationsSelection/typeAddress/zipCode", "33139");
  await steps.giveToAll("usDestinationsSelection/useDestinationForAllPassengers");
  await visible(own.save).tap();
  for (const name of ["Lorenz", "Yuki", "Emi", "Grace", "Idris"]) {
    await getCard(name).getByText("1 Ocean Drive, Miami, Florida, 33139").waitFor();
  }
  await steps.leave(texts.continue);

  await whenOpen("emergencyContact/title");
  // The step can't be left before a contact is given, unlike the numbers further down, which can
  // be skipped.
  expect(await visible(texts.continue).isDisabled()).toBe(true);
  await getCard("Idris").getByRole("button").tap();
  await choose("emergencyContactDecision/yes");
  await fill("emergencyContactInput/name/title", "Joris");
  await fill("emergencyContactInput/lastName/title", "Claes");
  await fill("emergencyContactInput/phone/title", "0031201234567");
  await steps.giveToAll("emergencyContactInput/useDestinationForAllPassengers");
  await visible(own.save).tap();
  // The shared contact reaches these three. Emi's card keeps the note for infants and Grace's the
  // one that no contact is needed, although the address above went to all five.
  for (const name of ["Lorenz", "Yuki", "Idris"]) {
    await getCard(name).getByText("Joris Claes, 0031201234567").waitFor();
  }
  await getCard("Emi").getByText(t("emergencyContact/infantInfo")).waitFor();
  await getCard("Grace").getByText(t("emergencyContact/noEmergencyContactNeeded")).waitFor();
  await steps.leave(texts.continue);

  await whenOpen("tsaPreCheck/title");
  await steps.leave(t("buttons/skip"));
  await whenOpen("passportStep/title");
});

/*
 * Books for a family of two adults' worth of forms and more: three passengers are saved in turn, a
 * baby is added as the fourth, and somebody who doesn't travel pays. The helpers at the top find
 * visible parts by test ID and fill, save or answer one form, while the test decides the order and
 * spoils single steps with a way back or a failing service. What is entered early is looked for
 * again later, on the cards and in the records. The German run uses a small screen with larger
 * text, which makes cut texts more likely.
 */
import type { Page } from "playwright-core";
import { addDays, deviceLocalDateToDateOnly } from "../src/common/dates";
import { chooseFromList } from "./helpers/chooseFromList";
import { chooseInCalendar } from "./helpers/chooseInCalendar";
import { findCutTexts } from "./helpers/findCutTexts";
import { control, type Language } from "./helpers/harness";
import { listLoaded } from "./helpers/listLoaded";
import { openSummary } from "./helpers/openSummary";
import { tapFiveTimes } from "./helpers/tapFiveTimes";
import { tapDeliberately, waitOutDoubleTap } from "./helpers/waitOutDoubleTap";

const texts = {
  "de-DE": {
    goOn: "Weiter",
    add: "Passagierdetails hinzufügen",
    edit: "Bearbeiten",
    stay: "Buchung fortsetzen",
    leave: "Buchung verlassen",
    lap: "Wer sitzt auf dem Schoß von Jörg?",
    other: "Andere Person",
    country: /Land/,
    at: "Österreich",
  },
  "en-GB": {
    goOn: "Continue",
    add: "Add passenger details",
    edit: "Edit",
    stay: "Continue booking",
    leave: "Leave booking",
    lap: "Who is sitting on Jörg’s lap?",
    other: "Other",
    country: /Country/,
    at: "Austria",
  },
} satisfies Record<Language, object>;

const phone = { width: 412, height: 915 };
const smallPhone = { width: 360, height: 640 };
/**
 * The extra 100 days put the last birthday safely in the past, whatever leap days do. For 13 years
 * it goes back 365 * 13 + 100 = 4845 days, about 13 years and three months; for 0 years it gives a
 * baby of 100 days.
 */
const yearsAgo = (years: number) =>
  addDays(deviceLocalDateToDateOnly(new Date()), -365 * years - 100);

const inView = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true });
const getButton = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true });
const getDone = (page: Page) => inView(page, "header-save-button");
const getPassengerPart = (page: Page, part: string) =>
  inView(page, `flightbook_addpassengerdetails_${part}`);
const getContactPart = (page: Page, part: string) => inView(page, `add_billing_contact_${part}`);

/**
 * Waits until the question is gone, since the next step needs the screen below it. The name has to
 * match exactly, as the dialog offers more than one answer.
 */
const answer = async (page: Page, name: string) => {
  await waitOutDoubleTap(page);
  const question = page.getByRole("alertdialog");
  await question.getByRole("button", { name, exact: true }).tap();
  await question.waitFor({ state: "detached" });
};

const findRightEdge = (page: Page, testID: string) =>
  inView(page, testID).evaluate((element) => element.getBoundingClientRect().right);

/**
 * Fills in the form but leaves it open, so that a caller can save it with savePassenger or let the
 * saving fail first.
 */
const enterPassenger = async (page: Page, firstName: string, dateOfBirth: string) => {
  await getPassengerPart(page, "input_first_name_field").fill(firstName);
  await getPassengerPart(page, "input_last_name_field").fill("O'Neill-Groß");
  await page
    .getByTestId("flightbook_addpassengerdetails_picker_gender_picker")
    .selectOption({ index: 3 });
  await getPassengerPart(page, "date_picker_birth").tap();
  await chooseInCalendar(
    page.getByTestId("flightbook_addpassengerdetails_date_picker_birth_modal"),
    dateOfBirth,
  );
};
/**
 * The headline belongs to the form, so its absence shows that the form has closed after saving.
 */
const savePassenger = async (page: Page) => {
  await waitOutDoubleTap(page);
  await getDone(page).tap();
  await getPassengerPart(page, "headline").waitFor({ state: "detached" });
};

test.each([
  ["de-DE", smallPhone, 1.3],
  ["en-GB", phone, 1],
] as const)("%s: a family, and a payer who doesn't travel", async (language, size, textScale) => {
  const text = texts[language];
  const { page } = await openSummary({ language, size, textScale, features: ["feature/book"] });
  await tapDeliberately(getButton(page, text.goOn));
  // nth counts from 0, so this waits for the fourth button, one for each passenger.
  await getButton(page, text.add).nth(3).waitFor();
  expect(await findCutTexts(page)).toEqual([]);
  // Only in builds for testers do they fill in the form.
  await tapFiveTimes(inView(page, "flightbook_passengerdetails_headline"));

  // The first button left belongs to the next passenger without details, so the order of this list
  // decides who gets which card. Jörg has to be among them before the baby, whose form asks about
  // his lap.
  for (const [name, years] of [
    ["Jörg", 40],
    ["Zoë", 13],
    ["Ann-Marie", 7],
  ] as const) {
    await waitOutDoubleTap(page);
    await getButton(page, text.add).first().tap();
    await enterPassenger(page, name, yearsAgo(years));
    await savePassenger(page);
  }
  // Without first() a tap fails when several buttons match, so this also proves that the three
  // saved passengers no longer offer to add details.
  await getButton(page, text.add).tap();
  await page.getByText(text.lap).waitFor();
  expect(await findCutTexts(page)).toEqual([]);
  await getPassengerPart(page, "input_first_name_field").fill("Bo");
  // Going back from a form with input asks first. Choosing to stay must leave the name in its
  // field.
  await page.goBack();
  await answer(page, text.stay);
  expect(await getPassengerPart(page, "input_first_name_field").inputValue()).toBe("Bo");

  // What was entered outlives a service that fails.
  await enterPassenger(page, "Bo", yearsAgo(0));
  // The next attempt to save gets a 409, once. The alert appears and the form stays open, so
  // savePassenger can send the same input again without filling in anything.
  await control("PUT", "faults", [
    { path: "/services/carts", method: "PATCH", status: 409, times: 1 },
  ]);
  await waitOutDoubleTap(page);
  await getDone(page).tap();
  await page.getByRole("alert").first().waitFor();
  await savePassenger(page);

  await tapDeliberately(getButton(page, text.goOn));
  await inView(page, "flightbook_billingcontact_card_addbutton").tap();
  // The picker also lists others, but this entry stands for a payer who isn't among the
  // passengers, so the name has to be typed below.
  await page
    .getByTestId("add_billing_contact_billing_person_selection_picker")
    .selectOption({ label: text.other });
  await getContactPart(page, "contact_details_given_names_field").fill("Kim Lee");
  await getContactPart(page, "contact_details_last_name_field").fill("D'Arc ");
  await getContactPart(page, "contact_details_company_field").fill("Sample GmbH & Co. KG");
  await getContactPart(page, "contact_details_email_field").fill("kim@sample.example");
  // Sent key by key, unlike fill, so the field handles each character as it comes. The prefix 0043
  // is shown as +43 on the card later.
  await getContactPart(page, "contact_details_phone_number_field").pressSequentially("0043 1 234");
  await waitOutDoubleTap(page);
  // The USA come first because their address has a field for the state. After the change to
  // Austria that field must disappear together with its content, and the address checked below
  // goes without Ohio.
  await chooseFromList(page, text.country, "USA", "USA");
  await getContactPart(page, "billing_address_state_field").fill("Ohio");
  await waitOutDoubleTap(page);
  await chooseFromList(page, text.country, text.at, text.at);
  await getContactPart(page, "billing_address_state_field").waitFor({ state: "detached" });
  await getContactPart(page, "billing_address_postal_code_field").fill("1010");
  await getContactPart(page, "billing_address_city_field").fill("Wien");
  await getContactPart(page, "billing_address_address_line_1_field").fill("Ring 1");
  expect(await findCutTexts(page)).toEqual([]);
  // The same question as in the passenger's form; staying keeps the input, which is then saved.
  await page.goBack();
  await answer(page, text.stay);
  await waitOutDoubleTap(page);
  await getDone(page).tap();

  await page.getByText("Kim Lee D'Arc").waitFor();
  await page.getByText("kim@sample.example, +43 1 234").waitFor();
  // Playwright treats a line break like any other white space when it compares texts, so this fits
  // an address on two lines.
  await page.getByText(`Ring 1, 1010, Wien\n${text.at}`).waitFor();
  expect(await findCutTexts(page)).toEqual([]);
  expect(await getButton(page, text.goOn).isEnabled()).toBe(true);
  // A long name or address could push the button out of its card. Its right edge must therefore
  // lie to the left of the card's.
  expect(await findRightEdge(page, "flightbook_billingcontact_card_editbutton")).toBeLessThan(
    await findRightEdge(page, "flightbook_billingcontact_card"),
  );

  // Each step asks before the whole purchase closes, and a way back leads to the summary.
  await inView(page, "flight_search_header_close").tap();
  await answer(page, text.stay);
  // After staying, a step back from the payer leads to the passengers, where the saved names must
  // still be shown. Leaving from there closes the purchase.
  await page.goBack();
  await page.getByText("Ann-Marie O'Neill-Groß").waitFor();
  await inView(page, "flight_search_header_close").tap();
  await answer(page, text.leave);
  await inView(page, "flightbook_passengerdetails_headline").waitFor({ state: "detached" });
  // Joined into one text so that a single pattern covers all that was loaded. The five taps at the
  // start must not have brought in the part that fills in forms.
  expect((await listLoaded(page)).join()).not.toMatch(/Developer|fillPassengers/);
  // Looks for the personal data typed above. JSON.stringify leaves ß and the apostrophe as they
  // are, so the pattern would find them.
  const records = JSON.stringify(await control("GET", "records"));
  expect(records).not.toMatch(/Groß|D'Arc|sample\.example|Ring 1/);
});

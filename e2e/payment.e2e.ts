/*
 * Takes a passenger from the flight summary to the payment screen inside the app, tries credit
 * card, bank transfer and direct debit there, and goes on to the confirmation. openPayment covers
 * the way to that screen, with fillInCart writing the passengers and the billing address straight
 * into the cart, so that the steps between need no typing. The second test leaves the feature off
 * and expects the purchase in an iframe instead, without the scripts of these screens.
 */
import type { Page } from "playwright-core";
import type { StoredSlices } from "./helpers/createStoredState";
import { findCutTexts } from "./helpers/findCutTexts";
import { control, type Language, type openApp } from "./helpers/harness";
import { listLoaded } from "./helpers/listLoaded";
import { openSummary } from "./helpers/openSummary";
import { getRequests } from "./helpers/requests";
import { tapDeliberately, waitOutDoubleTap } from "./helpers/waitOutDoubleTap";
import { waitUntil } from "./helpers/waitUntil";

/**
 * With satisfies the compiler asks for an entry per language, yet keeps the exact keys, so
 * texts[language].goOn is known to be a string.
 */
const texts = {
  "de-DE": {
    goOn: "Weiter",
    done: "Fertig",
    details: "Preisdetails anzeigen",
    close: "Schließen",
    stay: "Weiter bearbeiten",
  },
  "en-GB": {
    goOn: "Continue",
    done: "Done",
    details: "Show price details",
    close: "Close",
    stay: "Keep editing",
  },
} satisfies Record<Language, object>;

const phone = { width: 412, height: 915 };
const smallPhone = { width: 360, height: 640 };
const HOLDER = "Ada Zetterlund-O'Neill";
const IBAN = "DE89370400440532013000";

/** Only in euros can a direct debit be chosen. */
const state = {
  system: { preferredCurrency: { id: "EUR", symbol: "€", _setByUser: true } },
} as StoredSlices;

/**
 * Matches that are in the page but hidden are left out, since Playwright refuses to act on a
 * locator that fits several elements.
 */
const inView = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true });
const getContinue = (page: Page, language: Language = "en-GB") =>
  page.getByRole("button", { name: texts[language].goOn, exact: true }).filter({ visible: true });

const address = {
  ...{ firstName: "Ada", lastName: "Berg", addressLine1: "1 Main Street", postalCode: "10115" },
  ...{ city: "Berlin", countryId: "DE", email: "ada@example.com", mobilePhone: "+491701234567" },
};
const person = { firstName: "Ada", lastName: "Berg", gender: "FEMALE", dateOfBirth: "1990-01-01" };

/** What the earlier steps would ask for. */
const fillInCart = async (page: Page) => {
  // The app's own GET of the cart tells where the cart is and which headers open it. Until that
  // request has been made there is nothing to copy, so the next line polls for it.
  const findRead = async () =>
    (await getRequests("/services/carts/")).find(({ method }) => method === "GET");
  await waitUntil(async () => Boolean(await findRead()));
  const { path = "", headers: sent = {} } = (await findRead()) ?? {};
  const headers = { authorization: sent.authorization ?? "", "x-api-key": sent["x-api-key"] ?? "" };
  // A path without an origin is resolved against the page's address, so the cart is reached on the
  // same host as the app.
  const cart = new URL(path, page.url()).href;
  // A merge patch changes just the fields it names, so the rest of the cart needn't be sent along.
  const change = (url: string, data: object) =>
    page.request.patch(url, {
      headers: { ...headers, "content-type": "application/merge-patch+json" },
      data: JSON.stringify(data),
    });
  const { pax } = await (await page.request.get(cart, { headers })).json();
  // The changes are awaited one by one, so that no two of them work on the same cart at once. All
  // passengers get the same name and date of birth.
  for (const { id } of pax) await change(`${cart}/pax/${id}`, person);
  await change(cart, { customerAddress: address });
};

const openPayment = async (options: Parameters<typeof openApp>[0] & { language?: Language }) => {
  const passenger = await openSummary({ ...options, state, features: ["feature/book"] });
  const { page } = passenger;
  await getContinue(page, options.language).waitFor();
  // The cart must be filled before the first press: the next two screens then find their answers
  // in it and can be left with the continue button alone.
  await fillInCart(page);
  await tapDeliberately(getContinue(page, options.language));
  await inView(page, "flightbook_passengerdetails_headline").waitFor();
  await tapDeliberately(getContinue(page, options.language));
  await inView(page, "flightbook_billingcontact_headline").waitFor();
  await tapDeliberately(getContinue(page, options.language));
  await getRow(page, "credit_card_row").waitFor();
  return passenger;
};

const getRow = (page: Page, part: string) =>
  inView(page, `payment_method_screen_price_selection_card_${part}`);
const getField = (page: Page, name: string) =>
  inView(page, `add_sepa_details_modal_${name}_text_input_field`);
const getTotal = (page: Page) =>
  inView(page, "payment_method_screen_price_overview_card_total_price");

/** The scripts that the page has loaded of the purchase inside the app. */
const listNativeSteps = async (page: Page) =>
  (await listLoaded(page)).filter((address) =>
    /\/(PassengerDetailsScreen-|BillingContact|PaymentSelection|Booking(Overview|Confirmation)|Add(PassengerDetails|BillingContact|SEPADetails))/.test(
      address,
    ),
  );

test.each([
  ["de-DE", smallPhone],
  ["en-GB", phone],
] as const)("%s: every way to pay, the price, and on to the end", async (language, size) => {
  const text = texts[language];
  const { page } = await openPayment({ language, size });
  // Kept for comparison: the credit card has to change this total, and the direct debit at the end
  // has to bring it back.
  const total = await getTotal(page).innerText();
  expect(await findCutTexts(page)).toEqual([]);

  await page.getByRole("button", { name: text.details }).tap();
  const sheet = page.getByRole("dialog");
  await sheet.getByText(total).waitFor();
  // Waits until the sheet stands still.
  await sheet.getByRole("button", { name: text.close }).tap({ trial: true });
  expect(await findCutTexts(page)).toEqual([]);
  await page.keyboard.press("Escape");
  await sheet.waitFor({ state: "detached" });

  await getRow(page, "credit_card_row").tap();
  // The row is still growing, and a mouse that follows a finger too closely counts as its echo.
  await waitOutDoubleTap(page);
  await getRow(page, "credit_card_add_button").dblclick();
  // The filter turns the check into a wait, as it matches only when the total no longer shows the
  // first amount.
  await getTotal(page).filter({ hasNotText: total }).waitFor();

  await getRow(page, "bank_transfer_row").tap();
  await getRow(page, "bank_transfer_more_button").tap();
  await sheet.getByRole("button", { name: text.done }).tap();
  await sheet.waitFor({ state: "detached" });
  await tapDeliberately(getContinue(page, language));
  await page.getByText("Booking Overview").waitFor();
  await page.goBack();

  await getRow(page, "sepa_row").tap();
  await getRow(page, "sepa_add_button").tap();
  await getField(page, "card_holder").fill(HOLDER);
  // Left unfinished, so that going back brings up the question whether to leave, and the answer
  // returns to the form.
  await getField(page, "iban").fill("DE89 3704");
  await page.goBack();
  await page.getByRole("alertdialog").getByRole("button", { name: text.stay }).tap();
  // Lower case and spaces between the groups are allowed while typing; the row must show the
  // number in capitals and without gaps.
  await getField(page, "iban").fill("de89 3704 0044 0532 0130 00");
  expect(await findCutTexts(page)).toEqual([]);
  await page.getByRole("button", { name: text.done }).tap();
  expect(await getRow(page, "sepa_iban_value").innerText()).toBe(IBAN);
  expect(await getTotal(page).innerText()).toBe(total);

  // Whatever was sent to the backend or recorded is searched for the account holder and the
  // account number. The optional space in the pattern finds the digits both as typed and as
  // stored.
  const asked = JSON.stringify(await getRequests("/"));
  const recorded = JSON.stringify(await control("GET", "records"));
  // Long enough not to stand in a random id.
  expect((asked + recorded).match(/Zetterlund|3704 ?0044/)).toBeNull();

  await tapDeliberately(getContinue(page, language));
  await tapDeliberately(page.getByRole("button", { name: "Pay 2,519.94 €" }));
  await page.getByText("Booking Confirmation").waitFor();
  await tapDeliberately(page.getByRole("button", { name: "Done", exact: true }));
  await page.getByRole("alertdialog").getByText("TODO: Dismiss the modal").waitFor();
  // Six screens were opened: passenger details, billing contact, payment selection, overview,
  // confirmation and the direct debit form. The forms for adding a passenger or a billing contact
  // weren't needed, as the cart was filled beforehand.
  expect(await listNativeSteps(page)).toHaveLength(6);
});

test("with the feature off, none of the native steps is loaded", async () => {
  const { page } = await openSummary({ size: phone });
  await tapDeliberately(getContinue(page));
  // The form in the iframe shows that the purchase has begun; an empty list before that would
  // prove nothing.
  await page.frameLocator("iframe").locator("form").waitFor();
  expect(await listNativeSteps(page)).toEqual([]);
});

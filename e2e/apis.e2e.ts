/*
 * Enters passport and contact data from the passengers tab of a trip, by touch and, in the last
 * test, by keyboard alone. openPassengers opens the trip and returns the page together with its
 * texts and locators, which fillPassport and fillAddress take as their form. These two belong in
 * this order for each passenger, since the Continue at the end of the first leads to the second.
 * The touch tests let one submission fail, clear the request record and submit again, so that the
 * requests they check come from the last attempt.
 */
import type { Page } from "playwright-core";
import { interfaceTexts as german } from "../src/i18n/resources/de/interfaceTexts";
import { interfaceTexts as english } from "../src/i18n/resources/en/interfaceTexts";
import { chooseFromList } from "./helpers/chooseFromList";
import { chooseInCalendar } from "./helpers/chooseInCalendar";
import { findCutTexts } from "./helpers/findCutTexts";
import { describeFocusedField } from "./helpers/focusedField";
import { control, type Language } from "./helpers/harness";
import { openDetails } from "./helpers/openDetails";
import { getRequests } from "./helpers/requests";
import { waitOutDoubleTap } from "./helpers/waitOutDoubleTap";

const small = { width: 360, height: 640 };
const large = { width: 412, height: 915 };

/**
 * Counted from the year of the run, so the passport doesn't expire as the tests grow older.
 */
const passportExpiry = `${new Date().getFullYear() + 5}-03-17`;

const openPassengers = async (language: Language, size: typeof small, trip = "passport-data") => {
  const { general, apis } = language === "de-DE" ? german : english;
  const { page } = await openDetails(trip, { language, size });
  await page.getByRole("tab", { name: language === "de-DE" ? "Passagiere" : "Passengers" }).tap();

  const getButton = (name: string) =>
    page.getByRole("button", { name, exact: true }).filter({ visible: true });
  return {
    page,
    general,
    apis,
    getButton,
    // A part of the name is enough, so an error message read out after the label doesn't hide the
    // field.
    getField: (label: string) =>
      page.getByRole("textbox", { name: label, exact: false }).filter({ visible: true }),
    // The wait keeps the first tap apart from the press before it. The double tap then has to send
    // a single request, which both callers check.
    submitAgain: async () => {
      await waitOutDoubleTap(page);
      await getButton(general.submit).dblclick();
    },
  };
};

type Form = Awaited<ReturnType<typeof openPassengers>>;

const chooseDay = async (page: Page, label: string, date: string) => {
  await page.getByRole("button", { name: label }).filter({ visible: true }).tap();
  // The tap on a day must not count as the second half of the tap that opened the calendar.
  await waitOutDoubleTap(page);
  await chooseInCalendar(page.getByRole("dialog"), date);
};

const fillPassport = async (
  { page, general, getButton, getField }: Form,
  country: string,
  number: string,
) => {
  for (const label of ["nationality", "country_of_residence", "country_of_issue"] as const) {
    await chooseFromList(page, general[label], country, country);
  }
  await getField(general.document_number).fill(number);
  await chooseDay(page, general.expiry_date, passportExpiry);
  expect(await findCutTexts(page)).toEqual([]);
  await getButton(general.continue).tap();
};

const fillAddress = async (
  { page, general, apis, getButton, getField }: Form,
  cause: "cruise" | "transit" | "roadtrip" | "hotel" | "resident",
  fields: Partial<Record<keyof typeof apis, string>>,
) => {
  const causes = page.getByRole("combobox").filter({ visible: true });
  await causes.selectOption(apis[`journeyCause_${cause}`]);
  for (const [name, text] of Object.entries(fields)) {
    // The keys of the fields are also the keys of their labels: "postal_code" fills the field
    // named by apis.postal_code. The state is the exception that is picked from a list.
    const label = apis[name as keyof typeof apis];
    if (name === "state") await chooseFromList(page, label, text, text);
    else await getField(label).fill(text);
  }
  expect(await findCutTexts(page)).toEqual([]);
  await getButton(general.continue).tap();
};

// Each row holds one address per passenger in the order of the list, then the destinationCountry
// expected for each: transit and roadtrip give "XXX", the other causes "USA".
test.each([
  [
    "de-DE",
    small,
    "Deutschland",
    [
      [
        "hotel",
        {
          accomodation_name: "Ocean Palm",
          postal_code: "33139",
          city: "Miami Beach",
          state: "Florida",
        },
      ],
      [
        "resident",
        { street: "12 Lime Court", postal_code: "33139", city: "Miami Beach", state: "Florida" },
      ],
      ["cruise", { cruise_name: "Northern Star", cruise_city: "Miami", state: "Florida" }],
    ],
    ["USA", "USA", "USA"],
  ],
  [
    "en-GB",
    large,
    "Germany",
    [
      ["transit", { flight_number: "QV2198" }],
      ["roadtrip", { itinerary: "Miami to Key West", postal_code: "33139", state: "Florida" }],
      [
        "hotel",
        {
          accomodation_name: "Ocean Palm",
          postal_code: "33139",
          city: "Miami Beach",
          state: "Florida",
        },
      ],
    ],
    ["XXX", "XXX", "USA"],
  ],
] as const)("%s: a family gives its passport data", async (...given) => {
  const [language, size, country, addresses, destinations] = given;
  const form = await openPassengers(language, size);
  const { page, general, getButton, submitAgain } = form;
  await getButton(general.add_apis).first().tap();
  const rows = page.getByRole("menuitem").filter({ visible: true });
  await rows.first().waitFor();
  expect(await findCutTexts(page)).toEqual([]);

  for (const [place, [cause, fields]] of addresses.entries()) {
    await rows.nth(place).tap();
    // The first passenger's form is sent on empty once, to see the focus land on the first missing
    // entry.
    if (place === 0) {
      await getButton(general.continue).tap();
      expect(await describeFocusedField(page)).toContain(
        `${general.nationality}*: ${general.msg_please_enter}`,
      );
    }
    // The request is checked for this date in the second entry.
    if (place === 1) await chooseDay(page, general.date_of_birth, "1985-11-30");
    await fillPassport(form, country, `C01X0${place}`);
    await fillAddress(form, cause, fields);
  }

  // Only the first submission fails. The second has to succeed with nothing entered again.
  await control("PUT", "faults", [{ path: "/api/apis", status: 500, times: 1 }]);
  await submitAgain();
  await page.getByText(general.err_apis_submission_unsuccessful.trim()).waitFor();
  await page.getByText(general.apis_submit_error).waitFor();

  await control("DELETE", "requests");
  await submitAgain();
  await page.getByText(general.msg_apis_submission_successful).waitFor();
  const requests = await getRequests("/api/apis");
  // The outer list allows exactly one request, in spite of the double tap, and the inner one
  // exactly four passengers. Mats was not opened, so his document number is empty. As
  // destinations[3] is undefined, no country is compared for him.
  expect(requests).toMatchObject([
    {
      body: {
        informations: [
          { firstName: "Joerdis Marie", lastName: "KruegerHolm" },
          { firstName: "KarlHeinz", dateOfBirth: "1985-11-30" },
          { firstName: "Fenja", travelDocumentExpirationDate: passportExpiry },
          { firstName: "Mats", travelDocumentNumber: "" },
        ].map((entry, place) => ({
          ...entry,
          ...(destinations[place] && { destinationCountry: destinations[place] }),
        })),
      },
    },
  ]);

  expect(await page.getByTestId("tab_bar_button_home").getAttribute("aria-selected")).toBe("true");
  await page.getByTestId("tab_bar_button_travel").tap();
  await page.getByText(general.apis_completed).first().waitFor();
  expect(await getButton(general.add_apis).count()).toBe(0);
});

// The last value is the number of passengers, and so of the e-mail fields expected. The button
// differs because one trip already has contact data and the other has none.
test.each([
  ["de-DE", small, "passport-data", "change_contact_data", 4],
  ["en-GB", large, "one-way", "enter_contact_data", 1],
] as const)("%s: the airline learns how to reach everybody", async (...given) => {
  const [language, size, trip, button, passengers] = given;
  const { page, general, getButton, getField, submitAgain } = await openPassengers(
    language,
    size,
    trip,
  );
  await getButton(general[button]).first().tap();
  const email = getField(general.email);
  // The blank at the end is deliberate: the field has to show the address without it after the
  // failed submission.
  await email.first().fill("holm@mail.example ");
  await getField(general.phone_number).first().fill("0171 5550123");
  await getButton(general.submit).tap();
  await page.getByText(general.phone_number_not_valid).first().waitFor();
  expect(await describeFocusedField(page)).toContain(
    `${general.phone_number}: ${general.phone_number_not_valid}`,
  );
  expect(await findCutTexts(page)).toEqual([]);

  // Unlike the number before, this one names its country. The bracketed zero and the separators
  // are dropped, which leaves +491715550123 when the form is opened again.
  await getField(general.phone_number).first().fill("+49 (0)171/555 01-23");
  if (passengers > 1) await getButton(general.inherit_all).tap();
  await control("PUT", "faults", [{ path: "/api/apis", drop: true, times: 1 }]);
  await submitAgain();
  await page.getByText(general.contact_details_submit_error).waitFor();
  // With several passengers the last field shows that the first one's address was passed on. With
  // one it is the field typed into.
  expect(await email.last().inputValue()).toBe("holm@mail.example");

  await control("DELETE", "requests");
  await submitAgain();
  await page.getByText(general.contact_submitted).waitFor();
  await getButton(general.change_contact_data).first().waitFor();
  expect(await getRequests("/api/apis")).toHaveLength(1);

  await getButton(general.change_contact_data).first().tap();
  await email.last().waitFor();
  expect(await email.count()).toBe(passengers);
  expect(await email.last().inputValue()).toBe("holm@mail.example");
  expect(await getField(general.phone_number).last().inputValue()).toBe("+491715550123");
});

/** As high as what the phone's keyboard leaves. */
const besideKeyboard = { width: 360, height: 340 };

/** Fails, too, when the focused control lies outside the screen. */
const tabTo = async (page: Page, label: string) => {
  for (let presses = 0; presses < 40; presses += 1) {
    const focused = page.locator(":focus");
    const name = await page.evaluate(
      () => document.activeElement?.ariaLabel ?? document.activeElement?.textContent,
    );
    // With nothing focused the active element is the body, whose text contains nearly every label.
    // Without the count the search would end before the first Tab.
    if ((await focused.count()) > 0 && name?.includes(label)) {
      await waitOutDoubleTap(page);
      const { top, bottom } = await focused.evaluate((element) => element.getBoundingClientRect());
      // Rounding down forgives a fraction of a pixel: a bottom edge at 340.6 still fits into the
      // height of 340, one at 341 doesn't.
      expect([top >= 0, Math.floor(bottom) <= besideKeyboard.height]).toEqual([true, true]);
      return;
    }
    await page.keyboard.press("Tab");
  }
  throw new Error(`The keyboard doesn't reach "${label}".`);
};

test("everything can be typed without touching the screen", async () => {
  const { page, general, apis, getButton } = await openPassengers("en-GB", large, "one-way");
  await getButton(general.add_apis).waitFor();
  // Shrinks the page after it has opened, so the controls further down have to scroll into view
  // when they are focused.
  await page.setViewportSize(besideKeyboard);
  const { keyboard } = page;
  const press = async (label: string) => {
    await tabTo(page, label);
    await keyboard.press("Enter");
  };
  const type = async (label: string, text: string) => {
    await tabTo(page, label);
    // Selects what the field holds, so that typing replaces it instead of adding to it.
    await keyboard.press("Control+A");
    await keyboard.type(text);
  };
  const choose = async (label: string, text: string) => {
    await press(label);
    // Until the list's search field has the focus, the keys would go to the control that opened
    // it.
    await page.locator("[role=dialog] input:focus").waitFor();
    await keyboard.type(text);
    await press(text);
    await page.getByRole("dialog").waitFor({ state: "detached" });
  };

  await press(general.add_apis);
  await press("Aoife");
  await type(general.last_name, "OConnell");
  await press(general.date_of_birth);
  // Accepts the day on which the calendar opens, as this test is about reaching the controls.
  await press("OK");
  for (const label of ["nationality", "country_of_residence", "country_of_issue"] as const) {
    await choose(general[label], "Ireland");
  }
  await type(general.document_number, "PA1234567");
  await press(general.expiry_date);
  await press("OK");
  await press(general.continue);

  await tabTo(page, apis.journeyCause);
  // A focused select takes typed letters as a search among its options, so it needn't be opened.
  await keyboard.type(apis.journeyCause_transit);
  await type(apis.flight_number, "QV2198");
  await press(general.continue);
  await press(general.submit);
  await page.getByText(general.msg_apis_submission_successful).waitFor();
});

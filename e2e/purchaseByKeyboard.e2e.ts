/*
 * Takes a booking for four from the summary to the confirmation with key presses alone, in German
 * on a small screen and in English on a larger one. createKeys binds the moves to one page, and
 * both press and type go through tabTo, so a control that Tab doesn't reach fails the test. The
 * steps build on each other, and save waits for a form to be gone before the next key goes to the
 * screen below. On the payment step a failing request and a mistyped IBAN are put in the way.
 */
import type { Locator, Page } from "playwright-core";
import type { StoredSlices } from "./helpers/createStoredState";
import { control, type Language } from "./helpers/harness";
import { openSummary } from "./helpers/openSummary";
import { waitOutDoubleTap } from "./helpers/waitOutDoubleTap";

/**
 * With satisfies a missing language is a type error, while the keys of each entry stay known to
 * the compiler.
 */
const texts = {
  "de-DE": { goOn: "Weiter", country: "Deutschland", invalid: "Bitte geben Sie eine gültige IBAN" },
  "en-GB": { goOn: "Continue", country: "Germany", invalid: "Please enter a valid IBAN" },
} satisfies Record<Language, object>;

/** Only in euros can a direct debit be chosen. */
const state = {
  system: { preferredCurrency: { id: "EUR", symbol: "€", _setByUser: true } },
} as StoredSlices;

const SCREEN_KEYBOARD_HEIGHT = 290;

/** Moves on until the control has the focus, once it can be used. */
const tabTo = async (control: Locator) => {
  const page = control.page();
  // Being enabled is part of the locator, so the wait below lasts until a match is both visible
  // and usable. Of several matches the first in document order counts.
  const usable = control.and(page.locator(":not([aria-disabled=true]):not(:disabled)")).first();
  await usable.waitFor();
  // The focus is checked before each Tab, so a control that already has it gets no press. The
  // limit ends the search when the focus goes round without landing on the control.
  for (let presses = 0; presses < 60; presses += 1) {
    if (await usable.evaluate((element) => element === document.activeElement)) return;
    await page.keyboard.press("Tab");
  }
  throw new Error(`The keyboard doesn't reach ${control}.`);
};

const createKeys = (page: Page) => {
  const getPart = (testID: string | RegExp) => page.getByTestId(testID).filter({ visible: true });
  const press = async (target: Locator | string, key = "Enter") => {
    await tabTo(typeof target === "string" ? getPart(target) : target);
    // The wait stands right before the key, so it counts however long the way to the control has
    // taken.
    await waitOutDoubleTap(page);
    await page.keyboard.press(key);
  };
  return {
    getPart,
    press,
    type: async (testID: string, text: string) => {
      await tabTo(getPart(`${testID}_field`));
      // Selects what the field holds, so that the typed text replaces it. The second IBAN below
      // relies on this to overwrite the first.
      await page.keyboard.press("Control+A");
      await page.keyboard.type(text);
    },
    /** Closes the open form. */
    save: async (formPart: string) => {
      // The part passed in has to be visible while the form is open, as waiting for the absence of
      // something that was never there ends at once.
      await press("header-save-button");
      await getPart(formPart).waitFor({ state: "detached" });
    },
  };
};

test.each([
  ["de-DE", { width: 360, height: 640 }],
  ["en-GB", { width: 412, height: 915 }],
] as const)(
  "%s: from the summary to the confirmation by keyboard alone",
  async (language, size) => {
    const text = texts[language];
    const { page } = await openSummary({ language, size, state, features: ["feature/book"] });
    const { getPart, press, type, save } = createKeys(page);
    const getButton = (name: string) =>
      page.getByRole("button", { name, exact: true }).filter({ visible: true });
    const goOn = () => press(getButton(text.goOn));

    await goOn();
    const passenger = "flightbook_addpassengerdetails";
    for (const name of ["Jörg", "Zoë", "Ann-Marie", "Bo"]) {
      // The pattern can fit several cards at a time, and tabTo then takes the first one.
      await press(getPart(/^flightbook_passengerdetails_card-.*_add_button$/));
      await type(`${passenger}_input_first_name`, name);
      await type(`${passenger}_input_last_name`, "O'Neill-Groß");
      // An arrow key moves the choice of a focused picker by one, so ArrowDown replaces the
      // default Enter here.
      await press(page.getByTestId(`${passenger}_picker_gender_picker`), "ArrowDown");
      await press(`${passenger}_date_picker_birth`);
      // No day is picked: OK accepts the date that the calendar offers when it opens.
      await press(getButton("OK"));
      await save(`${passenger}_headline`);
    }

    await goOn();
    await press("flightbook_billingcontact_card_addbutton");
    const contact = "add_billing_contact_contact_details";
    const address = "add_billing_contact_billing_address";
    await press(
      page.getByTestId("add_billing_contact_billing_person_selection_picker"),
      "ArrowDown",
    );
    await type(`${contact}_email`, "jo@sample.example");
    await type(`${contact}_phone_number`, "0170 1234567");
    await press(`${address}_country`);
    // Typed keys go to whatever has the focus, so the search field in the dialog must have it
    // before the country is typed.
    await page.getByRole("dialog").getByRole("textbox").and(page.locator(":focus")).waitFor();
    await page.keyboard.type(text.country);
    await press(page.getByRole("dialog").getByRole("button", { name: text.country, exact: true }));
    await type(`${address}_postal_code`, "10115");
    await type(`${address}_city`, "Berlin");
    await type(`${address}_address_line_1`, "Ring 1");
    await save("add_billing_contact_subline");

    await goOn();
    const methods = "payment_method_screen_price_selection_card";
    // Set before a way to pay is chosen, so the first request to the checkouts fails with 500 and
    // brings up the alert that is closed below. As the fault applies once, it doesn't touch the
    // later requests.
    await control("PUT", "faults", [{ path: "/services/checkouts", status: 500, times: 1 }]);
    await press(`${methods}_credit_card_row`, "Space");
    await press(`${methods}_credit_card_add_button`);
    await press(page.getByRole("alertdialog").getByRole("button"));
    await press(`${methods}_sepa_row`, "Space");
    // A closed row keeps what lies in it from the keyboard.
    await getPart(`${methods}_credit_card_add_button`).waitFor({ state: "detached" });
    await press(`${methods}_sepa_add_button`);

    const account = "add_sepa_details_modal";
    await getPart(`${account}_subline_text`).waitFor();
    // Setting a smaller viewport imitates an open screen keyboard: 640 - 290 leaves 350 pixels on
    // the small screen, 915 - 290 leaves 625 on the larger one.
    await page.setViewportSize({ ...size, height: size.height - SCREEN_KEYBOARD_HEIGHT });
    await type(`${account}_card_holder_text_input`, "Jörg Groß");
    // Differs from the accepted IBAN below in its last digit only, apart from the case of the
    // letters. Country and length are right, so it is the checksum that fails.
    await type(`${account}_iban_text_input`, "DE89 3704 0044 0532 0130 01");
    // Leaving the field brings up the message. The Tab further down returns to the field, so the
    // message is measured while the field has the focus.
    await page.keyboard.press("Shift+Tab");
    const mistake = page.getByText(text.invalid);
    await mistake.waitFor();
    await page.keyboard.press("Tab");
    // Top plus height gives the lower edge of the message. With y = 310 and height = 20 it lies at
    // 330, within the 350 pixels left on the small screen.
    const { y = 0, height = 0 } = (await mistake.boundingBox()) ?? {};
    expect(y + height).toBeLessThanOrEqual(size.height - SCREEN_KEYBOARD_HEIGHT);
    await page.setViewportSize(size);
    // Lower-case letters and spaces have to be accepted, as the form is saved with them.
    await type(`${account}_iban_text_input`, "de89 3704 0044 0532 0130 00");
    await save(`${account}_subline_text`);

    await goOn();
    await press(getButton("Pay 2,519.94 €"));
    await press(getButton("Done"));
    await page.getByRole("alertdialog").getByText("TODO: Dismiss the modal").waitFor();
  },
);

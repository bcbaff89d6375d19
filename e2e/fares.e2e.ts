/*
 * Walks through the fare selection after a repeated search, once for a round trip with a partner
 * airline and once for a family to whom not every fare is sold. `openApp` starts with a prepared
 * search state, `repeatSearch` brings up its flights, and `chooseFlight` opens the fares of the
 * first one. Along the way, each layout is checked for cut texts, and the second test also looks
 * for broken amounts.
 */
import type { Page } from "playwright-core";
import { findBrokenAmounts } from "./helpers/findBrokenAmounts";
import { findCutTexts } from "./helpers/findCutTexts";
import { type Language, openApp } from "./helpers/harness";
import { createSearchedState, repeatSearch } from "./helpers/repeatSearch";

const texts = {
  "de-DE": {
    partner: /Partner-Airline.*Wien nach Frankfurt/,
    select: "Auswählen",
    notForChildren: "Nicht verfügbar für: Kinder",
    noFares: "Für Ihre Passagiere ist kein Tarif verfügbar",
  },
  "en-GB": {
    partner: /partner airline.*Vienna to Frankfurt/,
    select: "Select",
    notForChildren: "Not available for: Children",
    noFares: "No fares available for your passengers",
  },
} satisfies Record<Language, object>;

/** A partner airline flies the family to the hub. */
const state = createSearchedState("VIE-CUN", "ROUND_TRIP", { adults: 2, children: 1 });

const chooseFlight = async (page: Page) => {
  // The lists for both directions use the same ids, so only the visible card may be tapped.
  await page.getByTestId("flight_card_widget_0_cta").filter({ visible: true }).tap();
  await page.getByTestId("tariff_widget_headline").filter({ visible: true }).waitFor();
};
const getFares = (page: Page) => page.getByTestId("tariff_widget").filter({ visible: true });
const getCabin = (page: Page, name: string) => getFares(page).getByRole("tab", { name });

test.each<[Language, { width: number; height: number }]>([
  ["de-DE", { width: 360, height: 640 }],
  ["en-GB", { width: 412, height: 915 }],
])(
  "%s: the fares of every cabin with all that they include, and the choice for the way there",
  async (...view) => {
    const [language, size] = view;
    const text = texts[language];
    const { page } = await openApp({ language, size, state });
    await repeatSearch(page);
    await chooseFlight(page);
    // No error message may stand among the fares before the cabins are looked at.
    expect(await getFares(page).getByRole("alert").count()).toBe(0);

    for (const cabin of ["Economy", "Premium", "Business"]) {
      // Economy is expected to be open already. The loop ends on Business, and the check of the
      // return flight below relies on that.
      if (cabin !== "Economy") await getCabin(page, cabin).tap();
      await getFares(page).getByRole("button", { name: text.select }).first().waitFor();
      expect(await findCutTexts(page)).toEqual([]);
    }
    await page.getByLabel(text.partner).waitFor();

    await getFares(page).getByRole("link", { name: "Details" }).first().tap();
    const sheet = page.getByRole("dialog");
    await sheet.getByTestId("tariff_details_widget_headline").waitFor();
    // The sheet's headline can appear while the sheet still moves, and texts measured then could
    // seem to lie outside the screen.
    await page.waitForTimeout(500);
    expect(await findCutTexts(page)).toEqual([]);
    await page.keyboard.press("Escape");
    await sheet.waitFor({ state: "detached" });

    // Two quick taps must lead on by one screen only. A second list opened by the other tap would
    // make the two steps back below end short of the fares.
    await getFares(page).getByRole("button", { name: text.select }).first().dblclick();
    await chooseFlight(page);
    // The cabin chosen for the way there is selected in advance for the way back.
    expect(await getCabin(page, "Business").getAttribute("aria-selected")).toBe("true");
    // The first step back leads from the return fares to the return flights, the second to the
    // fares of the way there.
    await page.goBack();
    await page.goBack();
    await getFares(page).getByRole("tab").first().waitFor();
  },
);

test.each<[Language, number]>([
  ["de-DE", 360],
  // As wide as a small phone whose texts are larger by a third.
  ["en-GB", 280],
])(
  "%s, %i wide: a family buys what is sold to its children, at prices in one piece",
  async (...view) => {
    const [language, width] = view;
    const text = texts[language];
    const search = createSearchedState("FRA-JTR", "ONE_WAY", { adults: 4, children: 2 });
    // A currency the user has set, with a symbol of three characters, makes the amounts wider on
    // these narrow screens.
    const system = {
      preferredCurrency: { id: "CAD", symbol: "CA$", cmsKey: "", _setByUser: true },
    };
    const size = { width, height: 740 };
    const { page } = await openApp({ language, size, state: { ...search, system } });
    // Amounts are checked on the whole page each time, while `place` narrows only the search for
    // cut texts. Without it, that search covers the body.
    const expectWholeAmounts = async (place?: string) => {
      expect(await findBrokenAmounts(page)).toEqual([]);
      expect(await findCutTexts(page, place)).toEqual([]);
    };
    await repeatSearch(page);
    // This flight has no fare that suits all six passengers, so its card must give the reason and
    // offer no button.
    const soldToChildrenOnly = page.getByTestId("flight_card_widget_1");
    await soldToChildrenOnly.getByText(text.noFares).waitFor();
    expect(await soldToChildrenOnly.getByRole("button").count()).toBe(0);
    await expectWholeAmounts("[data-testid=flight_card_widget_0]");

    await chooseFlight(page);
    // A fare closed to children stays listed with its reason, but can't be selected by this
    // family.
    const soldToAdultsOnly = page.getByTestId("tariff_widget_type_economy_lm");
    await soldToAdultsOnly.getByText(text.notForChildren).waitFor();
    expect(await soldToAdultsOnly.getByRole("button").count()).toBe(0);
    await expectWholeAmounts("[data-testid=tariff_widget]");

    await getCabin(page, "Business").tap();
    await page.getByTestId("tariff_widget_type_business_f_cta").tap();
    // A one-way trip has no second flight to choose, so the fare leads straight to the summary.
    await page.getByTestId("flight_search_summary_total_price_value").getByText("CA$").waitFor();
    await expectWholeAmounts();
  },
);

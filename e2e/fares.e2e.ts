import type { Page } from "playwright-core";
import { findCutTexts } from "./findCutTexts";
import { type Language, openApp } from "./harness";
import { createSearchedState, repeatSearch } from "./repeatSearch";

const texts = {
  "de-DE": {
    partner: /Partner-Airline.*Wien nach Frankfurt/,
    select: "Auswählen",
  },
  "en-GB": {
    partner: /partner airline.*Vienna to Frankfurt/,
    select: "Select",
  },
} satisfies Record<Language, object>;

/** A partner airline flies the family to the hub. */
const state = createSearchedState("VIE-CUN", "ROUND_TRIP", { adults: 2, children: 1 });

const chooseFlight = async (page: Page) => {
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
    expect(await getFares(page).getByRole("alert").count()).toBe(0);

    for (const cabin of ["Economy", "Premium", "Business"]) {
      if (cabin !== "Economy") await getCabin(page, cabin).tap();
      await getFares(page).getByRole("button", { name: text.select }).first().waitFor();
      expect(await findCutTexts(page)).toEqual([]);
    }
    await page.getByLabel(text.partner).waitFor();

    await getFares(page).getByRole("link", { name: "Details" }).first().tap();
    const sheet = page.getByRole("dialog");
    await sheet.getByTestId("tariff_details_widget_headline").waitFor();
    await page.waitForTimeout(500);
    expect(await findCutTexts(page)).toEqual([]);
    await page.keyboard.press("Escape");
    await sheet.waitFor({ state: "detached" });

    await getFares(page).getByRole("button", { name: text.select }).first().dblclick();
    await chooseFlight(page);
    expect(await getCabin(page, "Business").getAttribute("aria-selected")).toBe("true");
    await page.goBack();
    await page.goBack();
    await getFares(page).getByRole("tab").first().waitFor();
  },
);

import type { Page } from "playwright-core";
import { addDays, deviceLocalDateToDateOnly } from "../src/common/dates";
import { recordRecentSearch } from "../src/features/flight-search/state/RecentSearch";
import type { StoredSlices } from "./createStoredState";
import { findCutTexts } from "./findCutTexts";
import { type Language, openApp } from "./harness";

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

/** A family's earlier search, which one tap repeats: a partner airline flies them to the hub. */
const createSearch = (): StoredSlices => {
  const today = deviceLocalDateToDateOnly(new Date());
  const noFare = { ADULT: "", ADOLESCENT: "", CHILD: "", INFANT: "" };
  const data = {
    journeyType: "ROUND_TRIP" as const,
    pax: { adults: 2, adolescents: 0, children: 1, infants: 0 },
    paxDetails: {
      adults: [{ paxTypeId: "ADULT" as const }, { paxTypeId: "ADULT" as const }],
      adolescents: [],
      children: [{ paxTypeId: "CHILD" as const }],
      infants: [],
    },
    origins: ["VIE"],
    destinations: ["CUN"],
    outboundDate: addDays(today, 20),
    inboundDate: addDays(today, 34),
    tariff: { outbound: noFare, inbound: noFare },
    isBritish: false,
  };
  return { flightSearch: { recentSearches: recordRecentSearch([], data) } };
};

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
    const { page } = await openApp({ language, size, state: createSearch() });
    await page.getByTestId("tab_bar_button_book").tap();
    await page
      .getByText(/\d\d\d\d$/)
      .first()
      .tap();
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

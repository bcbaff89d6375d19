import type { Browser, Page } from "playwright-core";
import { listFlightsOnSale } from "../../sandbox/fares/flightsOnSale";
import { listFares } from "../../sandbox/fares/listFares";
import { describeVacancy } from "../../sandbox/services/flight-offer/describeVacancy";
import { addDays, deviceLocalDateToDateOnly } from "../../src/common/dates";
import { groupCompartmentsByFlightVacancy } from "../../src/features/flight-search/vacancies/flightVacancies";
import { storeConsentRefusal } from "../lib/storeConsentRefusal";
import { storeState } from "../lib/storeState";
import { median } from "./median";
import { phone } from "./phone";

const RUNS = 5;
const MOST_PER_CALL = 100;
/** After a start the other tabs are still being loaded. */
const TIME_TO_SETTLE = 1000;

const outboundDate = addDays(deviceLocalDateToDateOnly(new Date()), 30);

/** As many flights with all their fares as are wanted, of one that the sandbox sells. */
const createVacancies = (count: number) => {
  const [flight] = listFlightsOnSale("FRA", "PMI", outboundDate);
  if (!flight) throw new Error("The sandbox sells no flight to measure with.");
  const fares = listFares(flight, "EUR", ["ADULT"]).map((fare) =>
    describeVacancy(
      { flight, fare },
      {
        journeyType: "ONE_WAY",
        flightPosition: 1,
        fields: ["$flightDetails", "priceComponents"],
      },
    ),
  );
  return Array.from({ length: count }, (_, index) =>
    fares.map((fare) => ({ ...fare, id: `${fare.id}-${index}`, flightId: `${index}` })),
  ).flat();
};

const createSearches = (count: number) => {
  const noFares = { ADULT: "", ADOLESCENT: "", CHILD: "", INFANT: "" };
  const [outboundVacancy] = groupCompartmentsByFlightVacancy(createVacancies(1), 1);
  return Array.from({ length: count }, (_, index) => {
    const day = addDays(outboundDate, index);
    const usedAt = new Date(Date.now() - index * 1000).toISOString();
    const data = {
      journeyType: "ONE_WAY",
      pax: { adults: 1, adolescents: 0, children: 0, infants: 0 },
      paxDetails: { adults: [{ paxTypeId: "ADULT" }], adolescents: [], children: [], infants: [] },
      origins: ["FRA"],
      destinations: ["PMI"],
      outboundDate: day,
      inboundDate: null,
      tariff: { outbound: noFares, inbound: noFares },
      isBritish: false,
      outboundVacancy,
    };
    return { _id: `FRA_PMI_${day}_`, data, _createdAt: usedAt, _updatedAt: usedAt };
  });
};

const answerWithFlights = async (page: Page, flights: number) => {
  const vacancies = createVacancies(flights);
  await page.route("**/flightVacancies*", (route) => {
    const query = new URL(route.request().url()).searchParams;
    const offset = Number(query.get("offset") ?? 0);
    const isByDay = query.has("aggregationType");
    const json = isByDay ? [] : vacancies.slice(offset, offset + MOST_PER_CALL);
    return route.fulfill({ json });
  });
};

/** A passenger who has chosen airports and days, whether or not there are earlier searches to repeat. */
const openDates = async (page: Page) => {
  const freeDays = page.locator(
    "[data-testid^=calendar_date_][role=button]:not([aria-disabled=true])",
  );
  await page.getByTestId("tab_bar_button_book").click();
  await page.getByRole("button", { name: "Flug buchen" }).click();
  await page.getByText("FRA", { exact: true }).last().click();
  await page.getByTestId("destination_search_input").fill("PMI");
  await page.getByText("PMI", { exact: true }).last().click();
  await freeDays.nth(2).click();
  await page.waitForTimeout(TIME_TO_SETTLE);
  await freeDays.last().click();
};

/** Presses the first element of one selector and waits for the frame with as many of the other. */
const pressAndWait = ({
  press,
  awaited,
  count,
}: {
  press: string;
  awaited: string;
  count: number;
}) =>
  `new Promise((resolve) => {
    const start = performance.now();
    document.querySelector(${JSON.stringify(press)}).click();
    requestAnimationFrame(function look() {
      if (document.querySelectorAll(${JSON.stringify(awaited)}).length < ${count}) return requestAnimationFrame(look);
      requestAnimationFrame(() => resolve(performance.now() - start));
    });
  })`;

/**
 * Milliseconds from the press on the search button to the first cards of its flights, and from the
 * choice of the first flight to the screen that follows. Medians of several visits.
 */
export const measureFlights = async (
  browser: Browser,
  address: string,
  { flights, searches }: { flights: number; searches: number },
) => {
  const times: Record<"list" | "choice", number[]> = { list: [], choice: [] };
  const flightSearch = { recentSearches: createSearches(searches) };
  for (let run = 0; run < RUNS; run += 1) {
    const context = await browser.newContext(phone);
    // The questions of a first start would lie above the tabs.
    const notifications = { asked: true };
    const root = { flightSearch, notifications, _persist: { version: Number.MAX_SAFE_INTEGER } };
    await storeState(context, address, { root });
    await context.addInitScript(storeConsentRefusal);
    const page = await context.newPage();
    await answerWithFlights(page, flights);
    await page.goto(address);
    await openDates(page);
    await page.waitForTimeout(TIME_TO_SETTLE);
    const open = {
      press: "[data-testid$=search_flights]",
      awaited: "[data-testid=flight_card_widget_0_cta]",
      count: 1,
    };
    times.list.push(await page.evaluate<number>(pressAndWait(open)));
    await page.waitForTimeout(TIME_TO_SETTLE);
    // The next screen tells of the search, too.
    const choose = {
      press: "[data-testid=flight_card_widget_0_cta]",
      awaited: "[data-testid=flight_search_overview_widget]",
      count: 2,
    };
    times.choice.push(await page.evaluate<number>(pressAndWait(choose)));
    await context.close();
  }
  return { list: median(times.list), choice: median(times.choice) };
};

/*
 * Follows the purchase of a flight from the Book tab, through the booking pages in an iframe, to
 * the trip on the Travel tab. openSummary repeats a stored search and chooses the fares; the tests
 * then disturb what follows with faults, or with answers that holdAnswers keeps back until they
 * are released. Much of it concerns the cart: it has to be given up when the passenger leaves or
 * changes the fare, and left alone once it is bought. The requests that the backend received show
 * which of the two happened.
 */
import type { Page } from "playwright-core";
import { FlightPosition } from "../src/features/flight-search/FlightPosition";
import type { FlightVacancy } from "../src/services/backend/flight-offer/vacancyRecords";
import { findCutTexts } from "./helpers/findCutTexts";
import { control, type Language, openApp } from "./helpers/harness";
import { holdAnswers } from "./helpers/holdAnswers";
import { payOnBookingPages } from "./helpers/payOnBookingPages";
import { createSearchedState, openBookTab, repeatSearch } from "./helpers/repeatSearch";
import { getRequests, waitForRequests } from "./helpers/requests";
import { tapDeliberately, waitOutDoubleTap } from "./helpers/waitOutDoubleTap";
import { waitUntil } from "./helpers/waitUntil";

const phone = { width: 412, height: 915 };
const smallPhone = { width: 360, height: 640 };

/**
 * The keys of soldOut are the names of the legs and also index FlightPosition below. The patterns
 * want the leg at the start of the label, so a message about the other leg doesn't match.
 */
const texts = {
  "de-DE": {
    goOn: "Weiter",
    change: "Auswahl ändern",
    soldOut: { outbound: /^Hinflug.*nicht mehr/, inbound: /^Rückflug.*nicht mehr/ },
  },
  "en-GB": {
    goOn: "Continue",
    change: "Change selection",
    soldOut: { outbound: /^Outbound.*no longer/, inbound: /^Inbound.*no longer/ },
  },
} satisfies Record<Language, object>;

const inView = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true });

const chooseFare = (page: Page, tariff = "lm") =>
  inView(page, `tariff_widget_type_economy_${tariff}_cta`).tap();

/**
 * A leg takes two presses, the first flight and then its fare. A round trip goes through this
 * twice, outbound before inbound.
 */
const chooseLeg = async (page: Page) => {
  await inView(page, "flight_card_widget_0_cta").tap();
  await chooseFare(page);
};

const startSearch = async (page: Page, isRoundTrip = false) => {
  await repeatSearch(page);
  await chooseLeg(page);
  if (isRoundTrip) await chooseLeg(page);
};

/** A passenger who has chosen the cheapest fares to Palma on the Book tab. */
const openSummary = async ({
  journeyType = "ONE_WAY" as "ONE_WAY" | "ROUND_TRIP",
  ...options
}: Parameters<typeof openApp>[0] & { journeyType?: "ONE_WAY" | "ROUND_TRIP" } = {}) => {
  const passenger = await openApp({
    ...options,
    state: createSearchedState("FRA-PMI", journeyType),
  });
  await startSearch(passenger.page, journeyType === "ROUND_TRIP");
  return passenger;
};

const getContinue = (page: Page, language: Language = "en-GB") =>
  page.getByRole("button", { name: texts[language].goOn, exact: true });

const getBookingPages = (page: Page) => page.frameLocator("iframe");

/**
 * Closing brings up a question. The pause lets the double-tap time pass, so the answer can be
 * pressed right afterwards.
 */
const pressClose = async (page: Page) => {
  await inView(page, "flight_search_header_close").tap();
  await waitOutDoubleTap(page);
};
const answerQuestion = (page: Page, answer: string) =>
  page.getByRole("alertdialog").getByRole("button", { name: answer, exact: true }).tap();

test.each([
  ["de-DE", smallPhone, "ONE_WAY"],
  ["en-GB", phone, "ROUND_TRIP"],
] as const)("%s: from the Book tab to the trip on the Travel tab", async (...given) => {
  const [language, size, journeyType] = given;
  const { page } = await openSummary({ language, size, journeyType });
  await getContinue(page, language).waitFor();
  expect(await findCutTexts(page)).toEqual([]);
  await waitOutDoubleTap(page);
  // Two clicks in quick succession, as from an impatient passenger, still have to lead to the
  // booking pages.
  await getContinue(page, language).dblclick();

  const pages = getBookingPages(page);
  await payOnBookingPages(pages, "refused");
  // An alert element may be in the page while it is empty, so only one with content counts as the
  // refusal. The form stays usable, and another card is tried on it.
  await pages.locator("[role=alert]:not(:empty)").waitFor();
  // Nothing beyond the edges lets the screen be moved away under its header.
  expect(await page.evaluate(() => [innerWidth, innerHeight])).toEqual([size.width, size.height]);
  await pages.locator("[name=card][value=accepted]").check();
  await pages.locator("form button").click();

  const trip = page.getByTestId("booking_card_widget_0");
  await trip.getByText("PMI").first().waitFor();
  expect(await page.getByRole("alertdialog").count()).toBe(0);
  // Reaching the trip must not look like leaving the purchase: no question is open, and the cart
  // that was bought hasn't been deleted.
  expect((await getRequests("/services/carts")).map(({ method }) => method)).not.toContain(
    "DELETE",
  );

  await openBookTab(page);
});

test("another fare gets a cart of its own, and the first one is given up", async () => {
  const { page } = await openSummary({ size: phone });
  await getContinue(page).waitFor();
  const getTotal = () => page.getByTestId("flight_search_summary_total_price_value").innerText();
  const total = await getTotal();
  // A request to the cart itself shows that the app knows it, which it must before it can give it
  // up for another fare.
  await waitForRequests("/services/carts/");
  await page.getByRole("button", { name: "Back" }).filter({ visible: true }).tap();

  await chooseFare(page, "lc");
  await getContinue(page).waitFor();
  expect(await getTotal()).not.toBe(total);
  const requests = await getRequests("/services/carts/");
  // The array has to match in length too, so exactly one cart was deleted: the first one went and
  // the new one stayed.
  expect(requests.filter(({ method }) => method === "DELETE")).toMatchObject([{ status: 204 }]);
});

test("the browser's back leads step by step, the close button asks and gives the cart up", async () => {
  const { page } = await openSummary({ size: phone });
  await tapDeliberately(getContinue(page));
  await getBookingPages(page).locator("form").waitFor();
  await page.goBack();
  await getContinue(page).waitFor();

  await pressClose(page);
  await answerQuestion(page, "Continue");
  await page.getByRole("alertdialog").waitFor({ state: "detached" });
  // After the answer to continue, the cart has only been read so far; neither opening the question
  // nor going back may touch it.
  expect((await getRequests("/services/carts/")).every(({ method }) => method === "GET")).toBe(
    true,
  );
  await waitOutDoubleTap(page);
  await pressClose(page);
  await answerQuestion(page, "Close");
  await page.getByTestId("search_widget_form").waitFor();
  await page.waitForFunction(() => !document.querySelector("[role=alertdialog]"));
  // The search form can be back before the deletion is answered, so the 204 is polled for instead
  // of being checked once.
  await waitUntil(async () =>
    (await getRequests("/services/carts/")).some(({ status }) => status === 204),
  );
});

test.each([
  ["before", "de-DE", "Schließen"],
  ["after", "en-GB", "Close"],
] as const)(
  "whoever closes while the price is loading, and says so %s it has come, leaves no cart",
  async (when, language, leave) => {
    // The answers are held back before the app opens, so the summary appears without a price. In
    // the first case the passenger has already left when the cart becomes known, and it must still
    // be deleted then. In the second the cart arrives while the question is open, and the answer
    // has to include it.
    const release = await holdAnswers("/services/carts");
    const { page } = await openSummary({ isPatient: true, language, size: phone });
    await waitForRequests("/services/carts");
    await pressClose(page);
    if (when === "before") await answerQuestion(page, leave);
    await release();
    if (when === "after") {
      // The app reads the cart as soon as it knows it.
      await waitForRequests("/services/carts/");
      await answerQuestion(page, leave);
    }
    await page.getByTestId("search_widget_form").waitFor();
    await waitUntil(async () =>
      (await getRequests("/services/carts/")).some(({ status }) => status === 204),
    );
  },
);

test("airports that come late make no second cart, and what is booked isn't offered again", async () => {
  const path = "/services/airports";
  // The airports are kept back until the booking form is open, so they reach an app that already
  // has its cart.
  const release = await holdAnswers(path);
  const { page } = await openSummary({ isPatient: true, size: phone });
  await tapDeliberately(getContinue(page));
  const pages = getBookingPages(page);
  await pages.locator("form").waitFor();
  await release();
  await waitUntil(async () => (await getRequests(path)).some(({ status }) => status === 200));
  await payOnBookingPages(pages, "lost");
  const booked = pages.locator("h1", { hasText: "Booked!" });
  await booked.waitFor();

  await page.goBack();
  await tapDeliberately(getContinue(page));
  await booked.waitFor();
  // One POST in total: neither the late airports nor going back and on again has created another
  // cart.
  const carts = await getRequests("/services/carts");
  expect(carts.filter(({ method }) => method === "POST")).toHaveLength(1);
});

test("whoever closes while the bank decides is told that a booking is under way", async () => {
  const { page } = await openSummary({ size: smallPhone, language: "de-DE" });
  await tapDeliberately(getContinue(page, "de-DE"));
  // With this card the payment is still undecided when the close button is pressed, so the cart
  // can't simply be given up.
  await payOnBookingPages(getBookingPages(page), "slow");
  await pressClose(page);
  await answerQuestion(page, "Schließen");

  // The notice has the same role as the question before it, so it is told apart by its text.
  const notice = page.getByRole("alertdialog").filter({ hasText: "Eine Buchung läuft" });
  await notice.getByText(/per E-Mail/).waitFor();
  await waitOutDoubleTap(page);
  await notice.getByRole("button").tap();
  await page.getByTestId("search_widget_form").waitFor();
});

test("closing leaves a cart alone that was bought while the question was open", async () => {
  const { page } = await openSummary({ isPatient: true, size: phone });
  await tapDeliberately(getContinue(page));
  // Held back from here on, the answer about the booking is still open while the passenger closes.
  // Once released, it reports the purchase, and the cart must not have been deleted in the
  // meantime.
  const release = await holdAnswers("/api/booking");
  await payOnBookingPages(getBookingPages(page), "slow");
  await pressClose(page);
  // The question is answered only after this request has been sent, so that closing and the
  // purchase really overlap.
  await waitForRequests("/api/booking");
  await answerQuestion(page, "Close");
  await page.getByTestId("search_widget_form").waitFor();
  await release();
  await page.getByText("Booking added").waitFor();
  const carts = await getRequests("/services/carts");
  expect(carts.map(({ method }) => method)).not.toContain("DELETE");
});

test("a summary without an answer says so, and goes on when there is one", async () => {
  // Without a count the fault lasts until the list is replaced, so the summary can't recover
  // before the test allows it.
  await control("PUT", "faults", [{ path: "/services/carts", status: 500 }]);
  const { page, context } = await openSummary({ size: smallPhone });
  const retry = page.getByRole("button", { name: "Try again" });
  await retry.waitFor();
  expect(await findCutTexts(page)).toEqual([]);
  expect(await getContinue(page).count()).toBe(0);

  // This list takes the place of the failure and merely makes the POST a second slower, so
  // pressing the button again succeeds.
  await control("PUT", "faults", [{ path: "/services/carts", method: "POST", delayMs: 1000 }]);
  await retry.tap();
  await getContinue(page).waitFor();
  expect(await retry.count()).toBe(0);

  await page.goBack();
  await inView(page, "tariff_widget_headline").waitFor();
  await context.setOffline(true);
  await chooseFare(page);
  await page.getByText("No connection").first().waitFor();
  // Nothing is pressed after the connection is back: the summary has to go on by itself.
  await context.setOffline(false);
  await getContinue(page).waitFor();
});

test.each([
  ["de-DE", smallPhone, "outbound"],
  ["en-GB", phone, "inbound"],
] as const)(
  "%s: whoever is too late for a flight chooses another one on the same leg",
  async (language, size, leg) => {
    const state = createSearchedState("FRA-PMI", "ROUND_TRIP");
    const { page } = await openApp({ language, size, state });
    const fares: FlightVacancy[] = [];
    // Gathers the fares that the app receives, as the changed answer below is made from them. The
    // listener has to be there before the search starts, or the first fares would be lost.
    page.on("response", async (answer) => {
      if (/flightVacancies.*priceComponents/.test(answer.url()))
        fares.push(...(await answer.json()));
    });
    await repeatSearch(page);
    await chooseLeg(page);
    await inView(page, "flight_card_widget_0_cta").tap();
    await inView(page, "tariff_widget_headline").waitFor();
    const isOnLeg = (fare: FlightVacancy) => fare.flightPosition === FlightPosition[leg];
    // The first fare of the leg stands for the chosen flight. Its other fares have to go as well,
    // so the flight is filtered out by its ID: of fares for the flights A, A and B on this leg,
    // only B stays. The fares of the other leg follow unchanged.
    const [chosen, ...fromLeg] = fares.filter(isOnLeg);
    const body = [
      ...fromLeg.filter(({ flightId }) => flightId !== chosen?.flightId),
      ...fares.filter((fare) => !isOnLeg(fare)),
    ];
    // From now on a new cart is refused with 409, and a new look at the vacancies no longer finds
    // the chosen flight.
    await control("PUT", "faults", [
      { path: "/services/carts", method: "POST", status: 409 },
      { path: "/services/flightVacancies", body },
    ]);
    await chooseFare(page);

    const text = texts[language];
    await page.getByLabel(text.soldOut[leg]).waitFor();
    expect(await findCutTexts(page)).toEqual([]);
    // The faults end before the next choice, so that the second cart can be made.
    await control("PUT", "faults", []);
    await tapDeliberately(page.getByRole("button", { name: text.change }));
    await chooseLeg(page);
    // Whoever changes the outbound flight has to choose the inbound one again too; a change of the
    // inbound flight keeps the outbound one.
    if (leg === "outbound") await chooseLeg(page);
    await getContinue(page, language).waitFor();
    const carts = await getRequests("/services/carts");
    // The requests are in the order in which they were sent: first the refused cart, then the one
    // that was made. Differing bodies show that the same selection wasn't sent again.
    const [refused, made] = carts.filter(({ method }) => method === "POST");
    expect(made?.body).not.toEqual(refused?.body);
  },
);

test("a failed hand-off is tried again, then by hand, and a cart that is gone is no dead end", async () => {
  const path = "/website/eu/search-and-book/cart";
  await control("PUT", "faults", [{ path, status: 500, times: 1 }]);
  const { page } = await openSummary({ size: phone });
  await tapDeliberately(getContinue(page));
  const pages = getBookingPages(page);
  await pages.locator("form").waitFor();
  // The form has come without a press, so the app made the second attempt itself, and the failure
  // was reported once.
  expect(await getRequests("/website/eu/qma/error")).toHaveLength(1);

  await control("PUT", "faults", [{ path, status: 500, times: 1 }]);
  await page.getByRole("button", { name: "Reload page" }).tap();
  // A failure after the reload isn't repeated by the app. It waits for the passenger's press and
  // is reported as well, which makes two.
  await tapDeliberately(page.getByRole("button", { name: "Try again" }));
  await pages.locator("form").waitFor();
  expect(await getRequests("/website/eu/qma/error")).toHaveLength(2);

  // After the reset the backend no longer knows the cart, so the booking pages show their own
  // message. Going back must still lead to a summary that can be continued.
  await control("POST", "reset");
  await page.getByRole("button", { name: "Reload page" }).tap();
  await pages.locator("h1", { hasText: "Your selection is no longer there" }).waitFor();
  await page.goBack();
  await getContinue(page).waitFor();
});

test("outside the app the last page leads back to it", async () => {
  const { page, context } = await openSummary({ size: phone });
  await tapDeliberately(getContinue(page));
  await getBookingPages(page).locator("form").waitFor();
  // The booking pages are the frame that has a parent. The main frame yields an empty array, which
  // flatMap drops, so the first address left is theirs.
  const [address = ""] = page.frames().flatMap((frame) => (frame.parentFrame() ? frame.url() : []));

  const browser = await context.newPage();
  await browser.goto(address);
  await payOnBookingPages(browser, "accepted");
  await browser.locator("[data-booking]").click();
  await browser.getByTestId("booking_card_widget_0").getByText("PMI").first().waitFor();
});

test("a booking that can't be loaded stays confirmed, and no record names anybody", async () => {
  // The dialog of the first start has to be accepted before the search, so the steps of
  // openSummary are taken one by one here.
  const { page } = await openApp({
    isFirstStart: true,
    size: phone,
    state: createSearchedState(),
  });
  await page.getByRole("dialog").getByRole("button", { name: "Accept", exact: true }).tap();
  await page.getByRole("dialog").waitFor({ state: "detached" });
  await startSearch(page);
  await tapDeliberately(getContinue(page));
  const pages = getBookingPages(page);
  await payOnBookingPages(pages, "lost");
  const code = await pages.locator(".number b").innerText();

  const readRecords = async () => JSON.stringify(await control("GET", "records"));
  // Waits until the attempt to add the booking has been recorded, because the search below has to
  // include that record.
  await waitUntil(async () => (await readRecords()).includes("addBooking"));
  const [creation] = await getRequests("/services/carts");
  // The app sends the token as a bearer header when it creates the cart; only the token itself is
  // searched for, as it could be recorded without the prefix.
  const token = creation?.headers.authorization?.replace("Bearer ", "") ?? "";
  const [handOff] = await getRequests("/website/eu/search-and-book");
  const records = await readRecords();
  for (const secret of ["Zetterlund", code, token, String(handOff?.query.token)]) {
    // A very short value could turn up in the records by chance, so each one must have more than
    // five characters before it is searched for.
    expect(secret.length).toBeGreaterThan(5);
    expect(records).not.toContain(secret);
  }

  // With the booking confirmed, closing leads straight to the search form without an answer in
  // between, and the cart stays as it is.
  await page.getByTestId("flight_search_header_close").filter({ visible: true }).tap();
  await page.getByTestId("search_widget_form").waitFor();
  expect((await getRequests("/services/carts")).map(({ method }) => method)).not.toContain(
    "DELETE",
  );
});

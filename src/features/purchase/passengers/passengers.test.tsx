/*
 * Drives the passenger step and its form through the real screens, against a sandbox in place of
 * the backend. Each test creates a cart, opens the step on it and acts by button names and test
 * IDs, then checks the texts on screen or the PATCH bodies that the sandbox received. Faults and
 * delays are scripted per test and lifted again afterwards. The sandbox and the query cache are
 * shared, so the clean-up between tests matters.
 */
import { act, cleanup, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { i18n, languageReady } from "@/i18n/i18n";
import { StackScreen } from "@/navigation/routeNames";
import { cartApi } from "@/services/backend/cart/cartApi";
import type { CreateCart } from "@/services/backend/cart/requestRecords";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { askToLeave } from "@/services/platform/dialog";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { navigationRef } from "@/ui/navigation/navigationRef";
import { chooseFare } from "../testing/chooseFare";
import { openPurchaseStep } from "../testing/openPurchaseStep";
// Loaded now, the screens open without a wait.
import "./AddPassengerDetailsModal";
import "./PassengerDetailsScreen";

jest.mock("@/services/backend/guest-account/getValidAccessToken", () => ({
  getValidAccessToken: async () => "guest-token",
}));
// A string as the mocked module is rendered as a plain element of that name, so no native picker
// is needed.
jest.mock("@react-native-community/datetimepicker", () => "DateTimePicker");
// Only askToLeave is replaced, so that a test can check that saving raises no such question.
jest.mock("@/services/platform/dialog", () => ({
  ...jest.requireActual("@/services/platform/dialog"),
  askToLeave: jest.fn(),
}));

const path = "/services/carts";

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
// The language is set before any screen opens, because the tests look for English texts.
beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
  sandbox = await connectSandbox();
});
// Screens are unmounted before the cache is cleared, so none is left to load its data again.
// Calling scriptAnswers with nothing lifts the faults a test has scripted.
afterEach(async () => {
  await cleanup();
  queryClient.clear();
  await sandbox.scriptAnswers();
  jest.mocked(askToLeave).mockClear();
});

/**
 * Fits both the cart request and chooseFare, so that createCart can hand the same object to each.
 */
type Passenger = NonNullable<CreateCart["pax"]>[number] & Parameters<typeof chooseFare>[0];

/**
 * Has every detail that counts as complete, so her button reads "Edit" and not "Add passenger
 * details".
 */
const ada: Passenger = {
  paxTypeId: "ADULT",
  firstName: "Ada",
  middleName: "Maria",
  lastName: "Berg",
  gender: "FEMALE",
  title: "PROF_DR",
  dateOfBirth: "1990-02-01",
};
const adult: Passenger = { paxTypeId: "ADULT" };
const child: Passenger = { paxTypeId: "CHILD" };

const createCart = (pax: Passenger[]) =>
  cartApi.createCart({
    agencyId: "46897",
    currencyId: "EUR",
    localeId: "en-GB",
    pax: pax.map((passenger) => ({
      ...passenger,
      items: [{ itemType: "CartFlightItem", productId: chooseFare(passenger).id }],
    })),
  });

/**
 * Waits until the passengers are listed, then takes the requests made so far, so that a test sees
 * only those it causes itself.
 */
const open = async (pax: Passenger[]) => {
  const cart = await createCart(pax);
  const store = await openPurchaseStep(StackScreen.FlightBookPassengerDetails, cart);
  await screen.findAllByRole("button", { name: /Add passenger details|Edit/ });
  await sandbox.takeRequests();
  return { cart, store };
};

const findElement = (part: string) =>
  screen.findByTestId(generateTestID(`flightbook_addpassengerdetails_${part}`) ?? "", {
    includeHiddenElements: true,
  });
const type = async (field: string, text: string) =>
  fireEvent.changeText(await findElement(`input_${field}_field`), text);
/**
 * Several passengers can have a button of the same name; place picks one, counted from 0 in the
 * order on screen.
 */
const press = async (name: string | RegExp, place = 0) => {
  const buttons = await screen.findAllByRole("button", { name });
  await fireEvent.press(buttons[place] as never);
};
/**
 * Waits in real time, 550 ms, so that a second press is not taken for a double tap.
 */
const waitOutDoubleTap = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 550)));
const isFormOpen = () => navigationRef.getCurrentRoute()?.name === "add-passenger-details";
/**
 * Requests that were taken are not handed out again, so each call returns only the saves since the
 * last one.
 */
const takeSaves = async () =>
  (await sandbox.takeRequests()).filter(({ method }) => method === "PATCH").map(({ body }) => body);

test("shows everybody by age, and leads on once nobody's details are missing", async () => {
  // The third passenger is Ada's data turned into a child: the later paxTypeId wins over the
  // spread one, and the title is removed.
  await open([child, ada, { ...child, ...ada, paxTypeId: "CHILD", title: undefined }]);

  const titles = screen.getAllByRole("header").map(({ props }) => props.children);
  expect(titles).toEqual(
    expect.arrayContaining(["Prof. Dr. Ada Maria Berg", "Child 1", "Ada Maria Berg"]),
  );
  // The child was put into the cart first, yet adults are listed ahead of children.
  expect(titles.indexOf("Child 1")).toBeGreaterThan(titles.indexOf("Prof. Dr. Ada Maria Berg"));
  // Once for Ada and once for the child with her data.
  expect(screen.getAllByText("Female, 01.02.1990")).toHaveLength(2);
  expect(screen.getByRole("button", { name: "Continue" })).toBeDisabled();

  await press("Add passenger details");
  // The child without details is the first of its type and so belongs to the first adult.
  expect(await findElement("headline")).toHaveTextContent("Who is going to sit next to Ada?");
  expect(screen.queryByText("Academic title (optional)")).toBeNull();
});

test("a step whose cart can't be loaded says so, and can load it again", async () => {
  const cart = await createCart([ada]);
  // Scripted for a single GET, so the first load fails and "Try again" gets the real answer.
  await sandbox.scriptAnswers({ path, method: "GET", status: 500, times: 1 });
  // The helper open would not do here: it waits for passenger buttons, which don't appear without
  // a cart.
  await openPurchaseStep(StackScreen.FlightBookPassengerDetails, cart);
  await press("Try again");
  expect(await screen.findByText("Prof. Dr. Ada Maria Berg")).toBeOnTheScreen();
  expect(screen.queryByRole("button", { name: "Try again" })).toBeNull();
});

test("children are shared out among the adults, who are numbered until they have names", async () => {
  await open([ada, adult, child, child]);
  // Ada's button reads "Edit", so places 0, 1 and 2 are the nameless adult and the two children.
  // Place 2 is the second child, who goes to the second adult.
  await press("Add passenger details", 2);
  expect(await findElement("headline")).toHaveTextContent("Who is going to sit next to Adult 2?");
  expect(await findElement("subline")).toHaveTextContent(
    /^Children under the age of 12 .*\s+Enter/,
  );
});

test("what was entered stays until it is saved, and clearing a field clears it for good", async () => {
  await open([ada]);
  await sandbox.scriptAnswers({ path, method: "PATCH", status: 500, times: 1 });
  await press("Edit");
  await type("first_name", "  Zoë Ann-Marie ");
  // A single space trims to nothing, so the name counts as missing and "Done" is disabled.
  await type("last_name", " ");
  expect(await screen.findByRole("button", { name: "Done" })).toBeDisabled();
  await type("last_name", "O’Neill");
  // The entry at position 0 stands for no title, which is why null is expected in the saved body.
  await fireEvent(await findElement("picker_academic_title_picker"), "select", {
    nativeEvent: { position: 0 },
  });

  await press("Done");
  await screen.findByText(/we aren't able to save the passenger details/);
  expect(isFormOpen()).toBe(true);
  await waitOutDoubleTap();
  await press("Done");

  await screen.findByText("Zoë Ann-Marie Maria O’Neill");
  expect(isFormOpen()).toBe(false);
  expect(askToLeave).not.toHaveBeenCalled();
  // The spaces around the first name are gone, and the untouched middle name is sent along with
  // the rest.
  const saved = {
    ...ada,
    firstName: "Zoë Ann-Marie",
    lastName: "O’Neill",
    title: null,
  };
  // The refused save and the repeated one carry the same body, so the failure lost nothing that
  // was entered.
  expect(await takeSaves()).toEqual([saved, saved]);
});

test("a name that the purchase can't take is explained at its field", async () => {
  await open([ada]);
  await press("Edit");
  // The long names have 35 and 30 characters, the second just one over the limit.
  for (const [field, name, mistake] of [
    ["first_name", "Anna Maria Magdalena Josefine Sofie", /no more than 29 characters/],
    ["first_name", "Jo  Ann", /single spaces/],
    ["last_name", "Wolfeschlegelsteinhausenberger", /no more than 29 characters/],
  ] as const) {
    await type(field, name);
    await screen.findByText(mistake);
    expect(await screen.findByRole("button", { name: "Done" })).toBeDisabled();
    // Spaces at the ends are no mistake, as they are trimmed on saving; only the double space
    // inside was one.
    await type(field, " Jo Ann ");
    expect(screen.queryByText(mistake)).toBeNull();
    expect(await screen.findByRole("button", { name: "Done" })).toBeEnabled();
  }
});

test("saves go out one after another, and the form closes once, with the last answer", async () => {
  await open([ada]);
  // Holds the first save back for three seconds, so that the second "Done" falls into its waiting
  // time.
  await sandbox.scriptAnswers({ path, method: "PATCH", delayMs: 3000, times: 1 });
  await press("Edit");
  await type("first_name", "Eve");
  await press("Done");
  await waitOutDoubleTap();
  await type("first_name", "Eva");
  await press("Done");
  // Although "Done" was pressed twice, only the first save has gone out by now. Taking it here
  // leaves just the second for the last check.
  expect(await takeSaves()).toHaveLength(1);

  await screen.findByText("Prof. Dr. Eva Maria Berg", undefined, { timeout: 15_000 });
  await waitFor(() => expect(isFormOpen()).toBe(false));
  // Closing twice would have left the passenger step as well.
  expect(navigationRef.getCurrentRoute()?.name).toBe(StackScreen.FlightBookPassengerDetails);
  expect(await takeSaves()).toMatchObject([{ firstName: "Eva" }]);
});

test("without the cart the form can be asked for again", async () => {
  const { cart } = await open([ada]);
  // Without times the fault holds for each GET until scriptAnswers is called again.
  await sandbox.scriptAnswers({ path, method: "GET", status: 500 });
  // Resetting drops the cached cart, so the form has nothing to fall back on when it opens.
  await act(() => queryClient.resetQueries());
  await act(async () =>
    navigationRef.navigate("add-passenger-details", {
      cartId: cart.id,
      paxId: cart.pax?.[0]?.id ?? "",
    }),
  );
  await screen.findByText(/we aren't able to load passenger details/);
  await sandbox.scriptAnswers();
  await press("Try again");
  expect((await findElement("input_first_name_field")).props.value).toBe("Ada");
});

test("a cart that can't be loaded again leaves the form open", async () => {
  await open([adult]);
  await press(/Add passenger details/);
  await type("first_name", "Eva");
  await sandbox.scriptAnswers({ path, method: "GET", status: 500 });
  // Unlike a reset, a failed refetch keeps the data already in the cache, so the form has a
  // passenger to show.
  await act(() => queryClient.refetchQueries());
  expect((await findElement("input_first_name_field")).props.value).toBe("Eva");
});

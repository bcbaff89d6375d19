/*
 * Plays the whole check-in from the search for the delivery onwards, with the real navigation and
 * query client and a sandbox in place of the backend. open scripts the answers, draws the app with
 * a screen below the check-in and enters it; whenAt and press then walk through the steps.
 * takeSelections tells which passenger selections were sent, which is how the tests prove that
 * nothing is written twice.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, cleanup, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { languageReady } from "@/i18n/i18n";
import { MessageCode } from "@/services/backend/delivery/enumerations";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import type { Delivery } from "@/services/backend/delivery/records";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { createDelivery, createDeliveryPax } from "@/services/backend/testing/createDelivery";
import { uiSlice } from "@/state/ui/uiSlice";
import { drawWhenLoaded } from "@/ui/navigation/drawWhenLoaded";
import { navigate, navigationRef } from "@/ui/navigation/navigationRef";
import { renderScreen } from "@/ui/navigation/testing/renderScreen";
import { onlineCheckInModal } from "../screens";
import { createCheckInStore } from "../testing/createCheckInStore";

// Jest lifts this above the imports, so requests get a fixed token without a guest login.
jest.mock("@/services/backend/guest-account/getValidAccessToken", () => ({
  getValidAccessToken: async () => "guest-token",
}));

const path = "/services/deliveries";
const Root = createNativeStackNavigator();

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
// The texts have to be loaded first, since the tests find buttons and titles by their English
// wording.
beforeAll(async () => {
  await languageReady;
  sandbox = await connectSandbox();
});
// The order matters: unmounting first stops the screens from asking again while the cache is
// emptied. Then the scripted answers and the recorded requests are dropped, so that the next test
// starts with neither.
afterEach(async () => {
  await cleanup();
  queryClient.clear();
  await sandbox.scriptAnswers();
  await sandbox.takeRequests();
});

type Answer = Parameters<typeof sandbox.scriptAnswers>[0];
/**
 * A given answer is spread last; without one the selection succeeds with an empty list.
 */
const answerSelection = (answer: Answer = { body: [] }) => ({ path, method: "PATCH", ...answer });

/** The check-in over the app's other screens, with the service telling the given things. */
const open = async (delivery: Partial<Delivery>, ...answers: Answer[]) => {
  const body = createDelivery(delivery);
  // A test's own answers stand before the defaults and have to win over them. One with "times: 1"
  // is used up after a single request, and the default behind it then lets a repeated attempt
  // succeed.
  await sandbox.scriptAnswers(...answers, answerSelection(), { path, body });
  const store = createCheckInStore();
  await renderScreen(
    store,
    <Root.Navigator screenLayout={drawWhenLoaded}>
      <Root.Screen name="tab-navigation">{() => <Text>Travel</Text>}</Root.Screen>
      <Root.Screen
        name="online-check-in"
        component={onlineCheckInModal.component as React.ComponentType}
      />
    </Root.Navigator>,
  );
  // Entered from the first screen, so there is a place to return to when the check-in is left.
  await act(() => navigate("online-check-in", { bookingRef: "ABCDEF" }));
  return store;
};

/**
 * The innermost open route counts: "online-check-in>personal-data" becomes "personal-data".
 */
const getStep = () => navigationRef.getCurrentRoute()?.name.replace("online-check-in>", "");
/**
 * Waits far longer than the library does by default, as a step may first have to import its screen
 * and wait for several answers.
 */
const whenAt = (step: string) => waitFor(() => expect(getStep()).toBe(step), { timeout: 10_000 });
/** Twice, as impatient passengers do. */
const press = async (name: string) => {
  const button = await screen.findByRole("button", { name });
  await fireEvent.press(button);
  await fireEvent.press(button);
};

/**
 * Gives one entry for each PATCH, with the last character of each id, so a selection of the first
 * passenger reads [["1", true]]. The requests are taken out, so a second call tells only what was
 * sent since. This works for ids that differ in their last character.
 */
const takeSelections = async () =>
  (await act(() => sandbox.takeRequests()))
    .filter(({ method }) => method === "PATCH")
    .map(({ body }) => (body as DeliveryPax[]).map(({ id, selected }) => [id.at(-1), selected]));

/**
 * Repeats the search alone and leaves the other queries as they are.
 */
const searchAgain = () =>
  act(() => queryClient.refetchQueries({ predicate: ({ queryKey }) => isSearch(queryKey) }));
/**
 * The search is recognised by the last names in its key, wherever in the key they stand.
 */
const isSearch = (queryKey: readonly unknown[]) => JSON.stringify(queryKey).includes("lastNames");

const adult = createDeliveryPax(1);
/**
 * Tied to the adult by accompanyingPaxId, which makes the two one choice in the selection.
 */
const infant = createDeliveryPax(2, {
  paxTypeId: "INFANT",
  firstName: "Ida",
  accompanyingPaxId: adult.id,
});
const friend = createDeliveryPax(3, { firstName: "Ben" });
/**
 * Spread over a passenger to make the entry screen appear before the first step.
 */
const missingPassport: Partial<DeliveryPax> = {
  missingAcceptanceCriteria: [
    { criteriaType: "DOCUMENT", criteriaSubtype: "PASSPORT", mandatory: true },
  ],
};

// An infant doesn't make it a group: the selection screen is passed over, and the one write names
// the adult only. A later search with a changed first name neither moves the step nor selects
// again.
test("somebody travelling alone is selected once and begins with the personal data", async () => {
  await open({ pax: [adult, infant] });
  await whenAt("personal-data");
  expect(await takeSelections()).toEqual([[["1", true]]]);

  await sandbox.scriptAnswers({
    path,
    body: createDelivery({ pax: [{ ...adult, firstName: "Anna" }, infant] }),
  });
  await searchAgain();
  expect(getStep()).toBe("personal-data");
  expect(await takeSelections()).toEqual([]);
});

// The failed selection is tried once, and even a later successful search doesn't repeat it or take
// the manual choice away.
test("who can't be selected by the app chooses by hand", async () => {
  await open({ pax: [adult] }, answerSelection({ status: 500 }));
  await whenAt("passenger-selection");
  expect(await takeSelections()).toHaveLength(1);
  await screen.findByRole("switch");

  await sandbox.scriptAnswers({ path, body: createDelivery({ pax: [adult] }) });
  await searchAgain();
  expect(getStep()).toBe("passenger-selection");
  expect(await takeSelections()).toEqual([]);
});

// Three passengers make two switches, as the infant shares the adult's. Switching that one off
// deselects both.
test("infants fly when their adult does, and a choice that can't be saved is kept", async () => {
  await open({ pax: [adult, infant, friend] }, answerSelection({ status: 409, times: 1 }));
  const [first] = await screen.findAllByRole("switch");
  expect(first?.props.accessibilityLabel).toBe(
    "Ann Sample + Ida Sample, item 1 of 2, Ann Sample + Ida Sample selected, toggle on",
  );
  await fireEvent(first as never, "valueChange", false);
  await press("Continue");
  await press("Try again");
  await whenAt("personal-data");

  // Two equal writes stand for four presses: the second press on each button sends nothing, and
  // the repetition after the 409 carries the unchanged choice.
  const choice = [
    ["1", false],
    ["2", false],
    ["3", true],
  ];
  expect(await takeSelections()).toEqual([choice, choice]);
});

// The label starts with the last name alone, with no gap or "undefined" for the missing first
// name.
test("somebody with a single name is named, too", async () => {
  await open({ pax: [adult, { ...friend, firstName: undefined, lastName: "Suharti" }] });
  const [, second] = await screen.findAllByRole("switch");
  expect(second?.props.accessibilityLabel).toBe(
    "Suharti, item 2 of 2, Suharti selected, toggle on",
  );
});

// The adult is switched off by hand, and the friend is left alone. The new delivery changes the
// adult's address and deselects the friend, so both switches end up off, each for its own reason.
test("whoever was left out stays so when the delivery changes; the others follow the service", async () => {
  await open({ pax: [adult, friend] });
  const [first] = await screen.findAllByRole("switch");
  await fireEvent(first as never, "valueChange", false);

  const pax = [
    { ...adult, contactEmailAddress: "ann@mail.example" },
    { ...friend, selected: false },
  ];
  await sandbox.scriptAnswers(answerSelection(), { path, body: createDelivery({ pax }) });
  await act(() => queryClient.refetchQueries());
  for (const control of await screen.findAllByRole("switch")) expect(control).not.toBeChecked();
});

// The delay keeps the write open long enough to look at the switches while it runs.
test("nobody can be left out any more while the choice is being saved", async () => {
  await open({ pax: [adult, friend] }, answerSelection({ body: [], delayMs: 500 }));
  await press("Continue");
  for (const control of await screen.findAllByRole("switch")) expect(control).toBeDisabled();
  await whenAt("personal-data");
});

// The switches are looked up anew for each press because the first change draws them again.
test("without anybody chosen there is no way on", async () => {
  await open({ pax: [adult, friend] });
  for (const place of [0, 1]) {
    const switches = await screen.findAllByRole("switch");
    await fireEvent(switches[place] as never, "valueChange", false);
  }
  await press("Continue");
  expect(await takeSelections()).toEqual([]);
});

// The third value is the status of the selection request, and undefined lets it succeed. Only the
// first passenger misses a passport, which is enough for the entry screen to come first.
test.each([
  ["one passenger", [adult], undefined, "personal-data"],
  ["one passenger whom the app couldn't select", [adult], 500, "passenger-selection"],
  ["two passengers", [adult, friend], undefined, "passenger-selection"],
])("a check-in that needs more of %s says so first", async (_, pax, status, next) => {
  const [first, ...others] = pax;
  await open(
    { pax: [{ ...(first as DeliveryPax), ...missingPassport }, ...others] },
    answerSelection(status ? { status } : { body: [] }),
  );
  // The entry screen waits for the outcome of the selection, as its next step depends on it.
  await whenAt("non-schengen-entry-screen");
  await press("Continue");
  await whenAt(next);
});

// Two rows carry a pair of codes to check that a single title is chosen when several apply.
test.each<[MessageCode[], string]>([
  [[MessageCode.BOOKING_CANCELLED, MessageCode.ACCEPTANCE_GATED], "Check-in closed"],
  [[MessageCode.ACCEPTANCE_NOT_OPEN, MessageCode.ACCEPTANCE_CLOSED], "Check-in still closed"],
  [[MessageCode.NOT_ELIGIBLE_CHECKIN_ALL_PAX], "Check-in not possible"],
])("%j ends the check-in with %s", async (messageCodes, title) => {
  await open({ messageCodes });
  await screen.findByText(title);
  await press("Done");
  expect(screen.queryByText(title)).toBeNull();
  // A delivery that is refused must not have its passengers selected, even though the search
  // itself succeeded.
  expect(await takeSelections()).toEqual([]);
});

// The first search fails once and the repeated one succeeds. The contact data is complete, so the
// personal data can be left at once, and without missing documents the next step is the dangerous
// goods.
test("a failed search can be repeated; once the steps stand, it changes nothing", async () => {
  const contact = { contactEmailAddress: "ann@mail.example", contactPhoneNumber: "+49 30123456" };
  await open({ pax: [{ ...adult, ...contact }] }, { path, method: "GET", status: 500, times: 1 });
  await press("Try again");
  await whenAt("personal-data");
  expect(await takeSelections()).toHaveLength(1);
  await press("Continue");
  await whenAt("dangerous-goods");

  // From here on each search fails, but the error view must not replace the steps that are already
  // open.
  await sandbox.scriptAnswers({ path, status: 500 });
  await searchAgain();
  expect(getStep()).toBe("dangerous-goods");
  expect(await takeSelections()).toEqual([]);
});

// With the finished flag set in the store, neither a failed search nor a closed check-in may
// replace the open step. The two are tried one after the other because the first brings an error
// code and the second a refusal.
test("nothing that the search still learns takes the place of the result", async () => {
  const store = await open({ pax: [adult] });
  await whenAt("personal-data");
  await act(() => store.dispatch(uiSlice.actions.setFinishedOnlineCheckin(true)));

  await sandbox.scriptAnswers({ path, status: 500 });
  await searchAgain();
  expect(getStep()).toBe("personal-data");
  const messageCodes = [MessageCode.ACCEPTANCE_CLOSED];
  await sandbox.scriptAnswers({ path, body: createDelivery({ messageCodes }) });
  await searchAgain();
  expect(getStep()).toBe("personal-data");
});

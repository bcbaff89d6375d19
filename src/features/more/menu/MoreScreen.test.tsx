/*
 * Renders the More tab, the language list and the legal list with a real navigator, store and
 * sandbox, and judges them by what a user meets: labels, dialogs and notices. The edges towards
 * the device are replaced, so that tests can read the last alert or notice. Each test sets its
 * build variables or switches first, then opens a screen and presses rows by their test
 * identifier.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { configureStore } from "@reduxjs/toolkit";
import { act, fireEvent, screen } from "@testing-library/react-native";
import Constants from "expo-constants";
import { Alert } from "react-native";
import { i18n, languageReady } from "@/i18n/i18n";
import { StackScreen } from "@/navigation/routeNames";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import * as deviceLocale from "@/services/platform/deviceLocale";
import { showNotice } from "@/services/platform/notice";
import { systemSlice } from "@/state/system/systemSlice";
import { tID } from "@/ui/design-system/testIdentifiers";
import { renderScreen } from "@/ui/navigation/testing/renderScreen";
import { CountrySelectScreen } from "../pages/CountrySelectScreen";
import { LegalScreen } from "../pages/LegalScreen";
import { MoreScreen } from "./MoreScreen";

// The rest of the module stays real; the one mocked function answers false unless a test says
// otherwise.
jest.mock("@/services/platform/deviceLocale", () => ({
  ...jest.requireActual("@/services/platform/deviceLocale"),
  hasLanguagePerApp: jest.fn(() => false),
}));

// Replaced so that getNotice can read the message that would have been shown.
jest.mock("@/services/platform/notice", () => ({
  ...jest.requireActual("@/services/platform/notice"),
  showNotice: jest.fn(),
}));

const Stack = createNativeStackNavigator();
let sandbox: Awaited<ReturnType<typeof connectSandbox>>;

/**
 * Makes a new store on each call, so no state passes from one test to the next through it. The
 * component under test is the first route, and the language list is registered too, so that a row
 * can navigate to it.
 */
const open = (component: () => React.JSX.Element) =>
  renderScreen(
    configureStore({ reducer: { system: systemSlice.reducer } }),
    <Stack.Navigator>
      <Stack.Screen name="root" component={component} />
      <Stack.Screen name={StackScreen.CountrySelect} component={CountrySelectScreen} />
    </Stack.Navigator>,
  );

/**
 * Takes the identifier without its common start: press("language") presses more_screen_language.
 * It throws if no such row is drawn.
 */
const press = (row: string) => fireEvent.press(screen.getByTestId(tID(`more_screen_${row}`) ?? ""));
/**
 * Has to run before open when the value is read during rendering. The restoreAllMocks call after
 * each test puts the old value back.
 */
const setBuildVariable = (name: string, value: string) =>
  jest.replaceProperty(Constants.expoConfig?.extra?.buildVariables, name, value);
/**
 * Undefined as long as no notice was shown.
 */
const getNotice = () => jest.mocked(showNotice).mock.lastCall?.[0].message;
/**
 * The title and the message of the last alert, without its buttons.
 */
const getQuestion = () => jest.mocked(Alert.alert).mock.lastCall?.slice(0, 2);
const getLabels = () =>
  screen.getAllByRole("menuitem").map(({ props }) => props.accessibilityLabel);

beforeAll(async () => {
  sandbox = await connectSandbox();
  await languageReady;
});
// A test may leave another language behind, so each one starts from English.
beforeEach(async () => {
  await i18n.changeLanguage("en-GB");
  jest.spyOn(Alert, "alert").mockReturnValue();
});
afterEach(() => jest.restoreAllMocks());

// The places count within a section and not over the whole menu, hence "4 of 4" beside "1 of 1".
test("a screen reader hears a row's place in its section, counted from 1", async () => {
  await open(MoreScreen);
  expect(getLabels()).toEqual(
    expect.arrayContaining([
      "List item, Latest travel updates, 1 of 4",
      "List item, Report baggage problem, 4 of 4",
      "List item, Legals, 1 of 1",
    ]),
  );
});

test.each([
  ["LIVE", 0],
  ["STAGING", 1],
])("a %s build has %i rows for developers", async (environment, count) => {
  setBuildVariable("ENV", environment);
  await open(MoreScreen);
  expect(screen.queryAllByTestId(tID("more_screen_developer") ?? "")).toHaveLength(count);
});

// Without the setting the address is only a bare path, so isAllowedAddress has to refuse it for
// the notice to appear.
test("an outside page without an address opens nothing and says so", async () => {
  setBuildVariable("URL_HOLIDAY_PARTNER", "");
  await open(MoreScreen);
  await press("skarvo_holidays");
  expect(Alert.alert).not.toHaveBeenCalled();
  expect(getNotice()).toContain("something went wrong");
});

// The switches are a JSON text whose values are strings. A missing switch counts as on, so only
// "false" leads to the dialog titled "Alert" instead of the question before leaving the app.
test.each([
  ["{}", "This opens a web browser."],
  ['{"report_baggage": "true"}', "This opens a web browser."],
  ['{"report_baggage": "false"}', "Alert"],
])("with the switches %s the baggage report asks or tells: %s", async (switches, title) => {
  await sandbox.configure({ feature_switches: switches });
  setBuildVariable("URL_BAGGAGE_REPORT", "https://baggage.example");
  await open(MoreScreen);
  await press("baggage_report");
  expect(getQuestion()?.[0]).toBe(title);
});

test("where the system keeps a language per app, the row leads to its settings", async () => {
  await open(MoreScreen);
  // Set after the screen is open, so that a call during rendering can't use up the single true
  // that the press needs.
  jest.mocked(deviceLocale.hasLanguagePerApp).mockReturnValueOnce(true);
  await press("language");
  expect(getQuestion()?.[0]).toBe("Change language");
  // This text is a row of the language list, so its absence shows that the app did not navigate
  // there.
  expect(screen.queryByText("German (Austria)")).toBeNull();
});

test("a language whose texts can't be loaded leaves the tick where it was", async () => {
  await open(CountrySelectScreen);
  const getChosen = () => screen.getByRole("radio", { checked: true }).props.accessibilityLabel;
  // Rejects one call only; the second press below reaches the real function and succeeds.
  jest.spyOn(i18n, "changeLanguage").mockRejectedValueOnce(new Error("offline"));
  // The async act waits for the rejected promise and the state updates that follow it, so the tick
  // is read after it has moved back.
  await act(async () => fireEvent.press(screen.getByText("German (Austria)")));
  expect(getChosen()).toContain("English (Europe)");
  expect(getNotice()).toContain("can't reach the server");

  await act(async () => fireEvent.press(screen.getByText("German (Austria)")));
  // The label is now German itself, which shows that the texts have changed along with the tick.
  expect(getChosen()).toContain("Deutsch (Österreich)");
});

test.each([
  ["de-AT", 5],
  ["en-US", 9],
])("%s: the legal list has %i pages", async (language, count) => {
  await i18n.changeLanguage(language);
  await open(LegalScreen);
  expect(getLabels()).toHaveLength(count);
  // The space after the number picks out the row's own place, as the total ends the label: in "9
  // of 9" only the first 9 has a space behind it. The word between them may be translated.
  expect(getLabels().at(-1)).toContain(`${count} `);
});

/*
 * Drives AlertBox through the app's store: posts an alert, presses its buttons or its link, and
 * checks what stays on the screen and where navigation was sent. Navigation is mocked, so calls
 * are recorded without a navigator, and the record is emptied before each test.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { languageReady } from "@/i18n/i18n";
import { store } from "@/state/store";
import type { UiAlert } from "@/state/ui/UiState";
import { uiSlice } from "@/state/ui/uiSlice";
import { navigate } from "@/ui/navigation/navigationRef";
import { AlertBox } from ".";

jest.mock("@/ui/navigation/navigationRef", () => ({ navigate: jest.fn() }));

const { postAlert, toggleLoadingIndicator } = uiSlice.actions;

const renderAlert = (alert: Partial<UiAlert>) => {
  // The spread comes last, so a test names only the fields that matter to it and may override the
  // defaults.
  store.dispatch(postAlert({ title: "Seats", message: "Please call us now.", ...alert }));
  return render(
    <Provider store={store}>
      <AlertBox />
    </Provider>,
  );
};
const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));

beforeAll(() => languageReady);
beforeEach(() => jest.mocked(navigate).mockClear());

test.each([
  ["OK", [["more"]]],
  ["Cancel", []],
])("%s closes the alert; only OK leads on", async (button, expected) => {
  // Both rows need navigateTo, because Cancel is drawn only with it.
  await renderAlert({ navigateTo: "more" });
  await press(button);
  expect(screen.queryByText("Seats")).toBeNull();
  expect(jest.mocked(navigate).mock.calls).toEqual(expected);
});

// "call us" becomes a link in its place and leaves the text as it was. "now" is expected once more
// behind the message, although the message contains it already.
test.each([
  ["call us", "Please call us now."],
  ["now", "Please call us now. now"],
])("the link %j leads to the contact page and leaves the alert open", async (linkedText, shown) => {
  await renderAlert({ linkedText });
  expect(screen.getByText(shown)).toBeOnTheScreen();
  await fireEvent.press(screen.getByText(linkedText));
  expect(navigate).toHaveBeenCalledWith("more", { screen: "more>contact-us", initial: false });
  expect(screen.getByText("Seats")).toBeOnTheScreen();
});

test("an alert waits until nothing is loading", async () => {
  await renderAlert({});
  // The alert isn't posted again after loading, so its return shows that it was held back and not
  // dropped.
  await act(async () => void store.dispatch(toggleLoadingIndicator({ visible: true })));
  expect(screen.queryByText("Seats")).toBeNull();
  await act(async () => void store.dispatch(toggleLoadingIndicator({ visible: false })));
  expect(screen.getByText("Seats")).toBeOnTheScreen();
});

/*
 * Tests which presses a button lets through, how it looks to users and screen readers in each
 * state, and when a click is logged. Presses go through the accessible name "Pay", so each of them
 * also proves that the name is still there. Time is faked, which lets the tests step over the
 * pause between two presses without waiting.
 */
import { configureStore } from "@reduxjs/toolkit";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import "@/i18n/i18n";
import { collectRecords } from "@/services/platform/records/testing/collectRecords";
import { systemSlice } from "@/state/system/systemSlice";
import { Button, type ButtonProps } from "./Button";
import { ButtonWithClickLogging } from "./ButtonWithClickLogging";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.restoreAllMocks());

const press = () => fireEvent.press(screen.getByRole("button", { name: "Pay" }));

test("a double tap counts once, the next press counts again", async () => {
  const onPress = jest.fn();
  await render(<Button label="Pay" onPress={onPress} />);
  await press();
  await press();
  expect(onPress).toHaveBeenCalledTimes(1);

  // Half a second is enough for the next press to count as a new one.
  jest.advanceTimersByTime(500);
  await press();
  expect(onPress).toHaveBeenCalledTimes(2);
});

test("no press counts while the request of the last one is under way", async () => {
  let finish = () => {};
  const onPress = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        // Kept outside so that the test decides when the request ends.
        finish = resolve;
      }),
  );
  await render(<Button label="Pay" onPress={onPress} />);
  await press();
  // Far longer than the pause after a double tap, so it is the unfinished promise that holds the
  // second press back, not the time.
  jest.advanceTimersByTime(10_000);
  await press();
  expect(onPress).toHaveBeenCalledTimes(1);

  // The async `act` lets whatever waits for the promise run before the next press.
  await act(async () => finish());
  await press();
  expect(onPress).toHaveBeenCalledTimes(2);
});

test.each<Partial<ButtonProps>>([{ disabled: true }, { isLoading: true }])(
  "takes no press with %j but keeps its name",
  async (props) => {
    const onPress = jest.fn();
    await render(<Button {...props} label="Pay" leftIcon="Plane" onPress={onPress} />);
    await press();
    expect(onPress).not.toHaveBeenCalled();
    // Loading replaces the text by the spinner, while a disabled button still shows it. The press
    // above found the button by name in both cases.
    expect(screen.queryByText("Pay") === null).toBe(Boolean(props.isLoading));
  },
);

test("larger text and long labels make it grow", async () => {
  await render(<Button label="Pay" />);
  const button = screen.getByRole("button", { name: "Pay" });
  // The 48 has to be a minimum: a fixed height would cut off text that wraps or is enlarged.
  expect(button).toHaveStyle({ minHeight: 48 });
  expect(button).not.toHaveStyle({ height: 48 });
});

// The logged id comes from `name` or, in the second case, from `testID`. Without consent nothing
// may be logged.
test.each([
  ["with consent", true, { name: "save" as const }, [{ label: "Pay", id: "save" }]],
  ["under its test id", true, { testID: "pay" }, [{ label: "Pay", id: "pay" }]],
  ["without consent", false, { name: "save" as const }, []],
])("logs clicks %s", async (_case, isTrackingAllowed, props, expected) => {
  // Collecting starts before the button is rendered, so that no record is missed.
  const getRecords = collectRecords();
  const onPress = jest.fn();
  const store = configureStore({ reducer: { system: systemSlice.reducer } });
  store.dispatch(systemSlice.actions.setTrackingEnabled(isTrackingAllowed));
  await render(
    <Provider store={store}>
      <ButtonWithClickLogging {...props} label="Pay" onPress={onPress} />
    </Provider>,
  );
  await press();

  const events = (await getRecords()).filter(({ kind }) => kind === "event");
  expect(events.map(({ params }) => params)).toEqual(expected);
  // The press reaches the caller whether or not it is logged.
  expect(onPress).toHaveBeenCalledTimes(1);
});

/*
 * Checks what stands in place of a lazy screen while its code is missing, with a faked clock that
 * moves only through `pass`. The failures come from loaders written here, which lazyScreen calls
 * again after each pause.
 */
import { onlineManager } from "@tanstack/react-query";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { languageReady } from "@/i18n/i18n";
import { restart } from "@/services/platform/restart";
import { drawWhenLoaded } from "./drawWhenLoaded";
import { lazyScreen } from "./lazyScreen";

jest.mock("@/services/platform/logging", () => ({ logError: jest.fn() }));
jest.mock("@/services/platform/restart", () => ({ restart: jest.fn() }));

const Legal = () => <Text>imprint</Text>;
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

beforeEach(async () => {
  // Awaited while timers are still real, so that a faked clock can't hold it up.
  await languageReady;
  jest.useFakeTimers();
});
// onlineManager is shared, so a test that stops while offline would pass that state on.
afterEach(() => onlineManager.setOnline(true));

test("a screen that can't be loaded says so and comes when the network is back; only long waits are shown", async () => {
  onlineManager.setOnline(false);
  const LegalScreen = lazyScreen("Legal", async () => {
    if (!onlineManager.isOnline()) throw new Error("offline");
    return { Legal };
  });
  await render(drawWhenLoaded({ children: <LegalScreen /> }));
  await pass(400);
  expect(screen.queryByTestId("loadingindicator_spinner")).toBeNull();
  await pass(200);
  expect(screen.getByTestId("loadingindicator_spinner")).toBeOnTheScreen();
  // At 4,600 ms the tries at 0, 500, 1,500 and 3,500 ms have failed; the next is due at 7,500.
  await pass(4_000);
  expect(screen.getByText("No connection")).toBeOnTheScreen();

  await act(() => onlineManager.setOnline(true));
  // No time passes: being online ends the pause early.
  await pass(0);
  expect(screen.getByText("imprint")).toBeOnTheScreen();
});

test("online, a screen whose file is gone offers to load the app anew; one that is slow doesn't", async () => {
  let fail = () => {};
  const LegalScreen = lazyScreen(
    "Legal",
    () =>
      new Promise<{ Legal: typeof Legal }>((_, reject) => {
        fail = () => reject(new Error("Not found"));
      }),
  );
  await render(drawWhenLoaded({ children: <LegalScreen /> }));
  // A promise that stays open never reaches the catch, so no failure is counted.
  await pass(10_000);
  expect(screen.getByTestId("loadingindicator_spinner")).toBeOnTheScreen();

  fail();
  // The retry after 500 ms stays open, and only a success would lower the count of failures.
  await pass(5_000);
  expect(screen.getByText("Something went wrong")).toBeOnTheScreen();
  expect(screen.getByText(/not sent yet will be lost/)).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole("button", { name: "Try again" }));
  expect(restart).toHaveBeenCalledTimes(1);
});

import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { languageReady } from "@/i18n/i18n";
import { drawWhenLoaded } from "./drawWhenLoaded";
import { lazyScreen } from "./lazyScreen";

jest.mock("@/services/platform/logging", () => ({ logError: jest.fn() }));

const Legal = () => <Text>imprint</Text>;
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

beforeEach(() => languageReady);

test("a screen that can't be loaded says so and comes when the network is back; only long waits are shown", async () => {
  jest.useFakeTimers();
  let isOnline = false;
  const LegalScreen = lazyScreen("Legal", async () => {
    if (!isOnline) throw new Error("offline");
    return { Legal };
  });
  await render(drawWhenLoaded({ children: <LegalScreen /> }));
  await pass(400);
  expect(screen.queryByTestId("loadingindicator_spinner")).toBeNull();
  await pass(200);
  expect(screen.getByTestId("loadingindicator_spinner")).toBeOnTheScreen();
  await pass(4_000);
  expect(screen.getByText("No connection")).toBeOnTheScreen();

  isOnline = true;
  await pass(8_000);
  expect(screen.getByText("imprint")).toBeOnTheScreen();
});

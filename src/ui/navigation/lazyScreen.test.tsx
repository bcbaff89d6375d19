import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { drawWhenLoaded } from "./drawWhenLoaded";
import { lazyScreen } from "./lazyScreen";

jest.mock("@/services/platform/logging", () => ({ logError: jest.fn() }));

const Legal = () => <Text>imprint</Text>;
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test("a screen that can't be loaded comes when the network is back; a wait is shown only when it is long", async () => {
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

  isOnline = true;
  await pass(8_000);
  expect(screen.getByText("imprint")).toBeOnTheScreen();
});

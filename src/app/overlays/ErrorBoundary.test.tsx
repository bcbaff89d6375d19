/*
 * Checks what is left of the app when drawing fails: an error page with a mail button instead of
 * the children. Both tests draw a healthy child beside one that throws, since the healthy one has
 * to vanish, too.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import Constants from "expo-constants";
import { Linking } from "react-native";
import { languageReady } from "@/i18n/i18n";
import { logError } from "@/services/platform/logging";
import { Text } from "@/ui/components/Text";
import { ErrorBoundary } from ".";

jest.mock("@/services/platform/logging", () => ({
  ...jest.requireActual("@/services/platform/logging"),
  logError: jest.fn(),
}));

const BrokenProvider = () => {
  throw new Error("No seat in this row");
};

const renderBroken = () =>
  render(
    <ErrorBoundary>
      <Text>Fine</Text>
      <BrokenProvider />
    </ErrorBoundary>,
  );

// The button is found by its translated label, so the texts have to be there first.
beforeAll(() => languageReady);
// React reports drawing errors on the console even when a boundary catches them.
beforeEach(() => jest.spyOn(console, "error").mockReturnValue());
afterEach(() => jest.restoreAllMocks());

test("the page after a failure needs no provider and leads to the airline", async () => {
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  await renderBroken();

  expect(screen.queryByText("Fine")).toBeNull();
  expect(screen.queryByText(/No seat/)).toBeNull();
  // The record has to name the component that failed, which the message alone doesn't tell.
  expect(logError).toHaveBeenCalledWith(
    expect.objectContaining({ additionalInfo: expect.stringContaining("BrokenProvider") }),
  );
  await fireEvent.press(screen.getByRole("button", { name: "Send email" }));
  expect(openURL).toHaveBeenCalledWith("mailto:app@skarvo.example");
});

test("a staging build shows what has failed", async () => {
  // restoreAllMocks puts the old value back after the test.
  jest.replaceProperty(Constants.expoConfig?.extra?.buildVariables, "ENV", "STAGING");
  await renderBroken();
  expect(screen.getByText("Error: No seat in this row")).toBeOnTheScreen();
});

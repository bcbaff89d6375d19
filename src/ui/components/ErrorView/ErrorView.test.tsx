/*
 * Checks which texts, button and picture come out of an error code and a message key, for both the
 * full view and the banner. The table covers the choice of texts, and the tests after it cover the
 * action behind the button, its absence and the picture. Several tests rerender in place, so one
 * render serves more than one case.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Linking, Text } from "react-native";
import { languageReady } from "@/i18n/i18n";
import { ErrorBanner } from "./ErrorBanner";
import { ErrorView, type ErrorViewProps } from "./ErrorView";

// The promise is returned so that Jest waits for it; the assertions look for translated texts, not
// for keys.
beforeEach(() => languageReady);
afterEach(() => jest.restoreAllMocks());

// The key is joined with the ending of the error class: "error_cart" with "timeout" is looked up
// as "error_cart_timeout". If the catalogue lacks the joined key, the text of the class is used.
// The last row shows that given texts win over both.
test.each<[ErrorViewProps, heading: string, message: RegExp]>([
  [
    { errorCode: "timeout", errorMessageKey: "error_cart" },
    "No connection",
    /load the flight summary/,
  ],
  [
    { errorCode: "timeout", errorMessageKey: "error_flights" },
    "No connection",
    /reach the server\. /,
  ],
  [{ errorCode: "offline", errorMessageKey: "error_cart" }, "No connection", /you're offline/],
  [{ errorMessageKey: "error_flights" }, "Something went wrong", /loading flights/],
  [{ errorMessageKey: "error_unknown" }, "Something went wrong", /something went wrong/],
  [{ errorMessageKey: "error_cart", heading: "Oh", message: "Own" }, "Oh", /^Own$/],
])("%j", async (props, heading, message) => {
  await render(<ErrorView {...props} />);
  expect(screen.getByText(heading)).toBeOnTheScreen();
  expect(screen.getByText(message)).toBeOnTheScreen();
});

test("offline the button opens the settings, otherwise it tries again", async () => {
  const openSettings = jest.spyOn(Linking, "openSettings").mockResolvedValue(undefined);
  const onTryAgain = jest.fn();
  await render(<ErrorView errorCode="offline" onTryAgain={onTryAgain} />);
  await fireEvent.press(screen.getByRole("button", { name: "Open settings" }));
  expect(openSettings).toHaveBeenCalledTimes(1);
  expect(onTryAgain).not.toHaveBeenCalled();

  // The same mock goes on to the banner with its count still at zero, so the one call expected
  // below comes from this press.
  await screen.rerender(<ErrorBanner errorCode="timeout" onTryAgain={onTryAgain} />);
  await fireEvent.press(screen.getByRole("button", { name: "Try again" }));
  expect(onTryAgain).toHaveBeenCalledTimes(1);
});

// Without a code the error counts as "other", which has no action unless onTryAgain is given.
// Offline brings its own action, so there hideButton is needed to remove the button.
test("no button without anything to do, or when it is to be hidden", async () => {
  await render(<ErrorView />);
  expect(screen.queryByRole("button")).toBeNull();
  await screen.rerender(<ErrorView errorCode="offline" hideButton />);
  expect(screen.queryByRole("button")).toBeNull();
  await screen.rerender(<ErrorBanner errorCode="offline" hideButton />);
  expect(screen.queryByRole("button")).toBeNull();
});

test("a timeout keeps its picture, other errors take the one they are given", async () => {
  const picture = <Text>picture</Text>;
  await render(<ErrorView>{picture}</ErrorView>);
  expect(screen.getByText("picture")).toBeOnTheScreen();
  await screen.rerender(<ErrorView errorCode="timeout">{picture}</ErrorView>);
  expect(screen.queryByText("picture")).toBeNull();
});

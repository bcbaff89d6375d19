/*
 * Checks that a rendered day which isn't the Tab stop can still take the focus on Android.
 */
import { render, screen } from "@testing-library/react-native";
import "@/i18n/i18n";
import { CalendarDay } from "./CalendarDay";

// Its stand-in for tests takes every property as it is.
jest.unmock("react-native/Libraries/Components/View/View");

test("Android lets a keyboard or switch press each day, not only the one that Tab leads to", async () => {
  await render(
    <CalendarDay
      date="2999-01-10"
      selected={false}
      within={false}
      disabled={false}
      hasFlight
      showSkeleton={false}
      isTabStop={false}
      onPress={() => {}}
    />,
  );

  // isTabStop is false above because that is the case in which the roving tab index could shut the
  // day out.
  expect(screen.getByRole("button")).toHaveProp("focusable", true);
});

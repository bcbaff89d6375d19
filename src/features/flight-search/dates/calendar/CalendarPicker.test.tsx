/*
 * Presses one day three times and reads the store in between: two presses at once set only the way
 * there, and one half a second later makes the same day the way back as well.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import "@/i18n/i18n";
import { getFormattedDateOnly } from "@/common/dates";
import { createFlightSearchStore } from "../../testing/createFlightSearchStore";
import { openBookTab } from "../../testing/openBookTab";
import { CalendarPicker } from "./CalendarPicker";
import { listMonths } from "./listMonths";

/**
 * So far ahead that it isn't refused as past when the test runs.
 */
const DAY = "2999-01-10";

afterEach(() => jest.useRealTimers());

test("a way back on the same day takes a second tap, not a double tap", async () => {
  const store = createFlightSearchStore({ outboundDate: null, inboundDate: null });
  const months = listMonths(DAY, 1);
  await openBookTab({
    store,
    component: () => (
      <CalendarPicker
        months={months}
        departureDates={{ "2999-01-01": [DAY] }}
        showSkeleton={false}
      />
    ),
  });
  // From here time moves only when the test advances it, so the first two presses fall together.
  // The calendar was opened with real timers.
  jest.useFakeTimers();
  const tap = () =>
    fireEvent.press(screen.getByRole("button", { name: getFormattedDateOnly(DAY, "PPPP") }));
  const getDays = () => store.getState().flightSearch.selectedData;

  await tap();
  await tap();
  expect(getDays()).toMatchObject({ outboundDate: DAY, inboundDate: null });

  jest.advanceTimersByTime(500);
  await tap();
  expect(getDays()).toMatchObject({ outboundDate: DAY, inboundDate: DAY });
});

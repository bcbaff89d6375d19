/*
 * Runs the calendar picker on made-up departures: the month list is built from today, cut to the
 * chosen length, and each of its dates is turned into a departure. A length button changes that
 * cut, which rebuilds both the months and the departures. The trip itself lives in the flight
 * search state of the store, which is set up on mount.
 */
import { useEffect, useMemo, useState } from "react";
import { FLIGHT_SEARCH_MAX_MONTHS } from "@/common/constants";
import { deviceLocalDateToDateOnly } from "@/common/dates";
import { flightSearchSlice } from "@/features/flight-search";
import { CalendarPicker } from "@/features/flight-search/dates/calendar/CalendarPicker";
import { listMonths } from "@/features/flight-search/dates/calendar/listMonths";
import { WeekDays } from "@/features/flight-search/dates/calendar/WeekDays";
import { selectDepartureDatesWithMonthKey } from "@/features/flight-search/dates/departureDates";
import { useFirstDayOfWeek } from "@/i18n/useFirstDayOfWeek";
import { useAppDispatch } from "@/state/hooks";
import { Button } from "@/ui/components/Button";
import { Screen } from "../Screen";
import { Specimen } from "../Specimen";

const HEIGHT = 600;

/** A one-way trip with a flight on every day, so that nothing loads after a tap. */
export const FlightCalendar = () => {
  const dispatch = useAppDispatch();
  const weekStartsOn = useFirstDayOfWeek();
  const [maxMonths, setMaxMonths] = useState(FLIGHT_SEARCH_MAX_MONTHS);
  // Today is read only when the memo runs, so the list keeps its starting day until the week start
  // or the month limit changes.
  const months = useMemo(
    () => listMonths(deviceLocalDateToDateOnly(new Date()), weekStartsOn).slice(0, maxMonths),
    [weekStartsOn, maxMonths],
  );
  // Weeks can hold empty slots, which the second flatMap drops by returning an empty array: a
  // date, a gap and a date give two departures.
  const departureDates = useMemo(
    () =>
      selectDepartureDatesWithMonthKey(
        months
          .flatMap(({ weeks }) => weeks.flat())
          .flatMap((date) => (date ? [{ departureDate: date }] : [])),
      ),
    [months],
  );
  // The dates are kept in the store and not in this component, so ones picked earlier would still
  // be selected without this reset.
  useEffect(() => {
    dispatch(
      flightSearchSlice.actions.updateSelectedData({
        journeyType: "ONE_WAY",
        outboundDate: null,
        inboundDate: null,
      }),
    );
  }, [dispatch]);

  return (
    <Specimen state={`${maxMonths} months`}>
      {[2, FLIGHT_SEARCH_MAX_MONTHS].map((count) => (
        <Button key={count} label={`${count} months`} onPress={() => setMaxMonths(count)} />
      ))}
      <WeekDays />
      <Screen height={HEIGHT}>
        <CalendarPicker months={months} departureDates={departureDates} showSkeleton={false} />
      </Screen>
    </Specimen>
  );
};

import { useEffect, useMemo, useState } from "react";
import { FLIGHT_SEARCH_MAX_MONTHS } from "@/common/constants";
import { flightSearchSlice, getFutureMonthsMatrices } from "@/features/flight-search";
import { CalendarPicker } from "@/features/flight-search/dates/calendar/CalendarPicker";
import { WeekDays } from "@/features/flight-search/dates/calendar/WeekDays";
import { selectDepartureDatesWithMonthKey } from "@/features/flight-search/dates/departureDates";
import { useAppDispatch } from "@/state/hooks";
import { Button } from "@/ui/components/Button";
import { Screen } from "../Screen";
import { Specimen } from "../Specimen";

const HEIGHT = 600;
const { setMonthMatrix, updateSelectedData } = flightSearchSlice.actions;

/** A one-way trip with a flight on every day, so that nothing loads after a tap. */
export const FlightCalendar = () => {
  const dispatch = useAppDispatch();
  const [maxMonths, setMaxMonths] = useState(FLIGHT_SEARCH_MAX_MONTHS);
  const months = useMemo(() => getFutureMonthsMatrices({ maxMonths }), [maxMonths]);
  const departureDates = useMemo(
    () =>
      selectDepartureDatesWithMonthKey(
        Object.values(months)
          .flat(2)
          .flatMap((date) => (date ? [{ departureDate: date }] : [])),
      ),
    [months],
  );
  useEffect(() => {
    dispatch(setMonthMatrix(months));
    dispatch(updateSelectedData({ journeyType: "ONE_WAY", outboundDate: null, inboundDate: null }));
  }, [dispatch, months]);

  return (
    <Specimen state={`${maxMonths} months`}>
      {[2, FLIGHT_SEARCH_MAX_MONTHS].map((count) => (
        <Button key={count} label={`${count} months`} onPress={() => setMaxMonths(count)} />
      ))}
      <WeekDays />
      <Screen height={HEIGHT}>
        <CalendarPicker departureDates={departureDates} showSkeleton={false} />
      </Screen>
    </Specimen>
  );
};

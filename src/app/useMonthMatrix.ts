import { useEffect } from "react";
import { FLIGHT_SEARCH_MAX_MONTHS } from "@/common/constants";
import { flightSearchSlice, getFutureMonthsMatrices } from "@/features/flight-search";
import { useFirstDayOfWeek } from "@/i18n/useFirstDayOfWeek";
import { useToday } from "@/services/platform/appState";
import { useAppDispatch } from "@/state/hooks";

/**
 * Builds the months of the flight search's calendar, and again in the next month and when the device starts
 * its weeks on another day.
 */
export const useMonthMatrix = () => {
  const dispatch = useAppDispatch();
  const firstDayOfWeek = useFirstDayOfWeek();

  const thisMonth = useToday().slice(0, 7);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the date library knows the month and the first day by itself
  useEffect(() => {
    const months = getFutureMonthsMatrices({ maxMonths: FLIGHT_SEARCH_MAX_MONTHS });
    dispatch(flightSearchSlice.actions.setMonthMatrix(months));
  }, [dispatch, firstDayOfWeek, thisMonth]);
};

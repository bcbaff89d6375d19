import { useEffect } from "react";
import { FLIGHT_SEARCH_MAX_MONTHS } from "@/common/constants";
import { flightSearchSlice, getFutureMonthsMatrices } from "@/features/flight-search";
import { useFirstDayOfWeek } from "@/i18n/useFirstDayOfWeek";
import { useAppDispatch } from "@/state/hooks";

const startDate = new Date();

/** Builds the months of the flight search's calendar, and again when the device starts its weeks on another day. */
export const useMonthMatrix = () => {
  const dispatch = useAppDispatch();
  const firstDayOfWeek = useFirstDayOfWeek();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the date library knows the first day by itself
  useEffect(() => {
    const months = getFutureMonthsMatrices({ maxMonths: FLIGHT_SEARCH_MAX_MONTHS, startDate });
    dispatch(flightSearchSlice.actions.setMonthMatrix(months));
  }, [dispatch, firstDayOfWeek]);
};

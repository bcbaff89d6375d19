import { useEffect, useRef } from "react";
import { flightOfferHooks } from "@/services/backend/flight-offer/flightOfferApi";
import { useQueryWithExtensions } from "@/services/backend/queries/useQueryWithExtensions";
import { useToday } from "@/services/platform/appState";
import { useAppSelector } from "@/state/hooks";
import { selectFlightSearchCalendar } from "../selectors/selectors";
import {
  selectAppropriateOriginAndDestination,
  selectDepartureDatesWithMonthKey,
} from "./departureDates";
import { selectDataForFlightSearch } from "./selectDataForFlightSearch";

/**
 * The days that can be chosen next: those of the way back once the way there has its day. Every day
 * another one comes on sale.
 */
export const useDepartureDates = () => {
  const { originIds, destinationIds, journeyType } = useAppSelector(selectDataForFlightSearch);
  const { outboundDate, inboundDate, rangeSelectable } = useAppSelector(selectFlightSearchCalendar);
  const route = selectAppropriateOriginAndDestination({
    originIds,
    destinationIds,
    rangeSelectable,
    selectedDateRange: { startDate: outboundDate, endDate: inboundDate },
  });

  const query = useQueryWithExtensions(
    flightOfferHooks,
    "getDepartureDates",
    { queries: { journeyType, ...route } },
    // Days of another request could be chosen, so none stay while new ones load.
    { select: selectDepartureDatesWithMonthKey, retry: false, placeholderData: undefined },
  );

  const today = useToday();
  const askedOn = useRef(today);
  const { refetch } = query;
  useEffect(() => {
    if (askedOn.current === today) return;
    askedOn.current = today;
    void refetch();
  }, [today, refetch]);
  return query;
};

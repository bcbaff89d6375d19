/*
 * Derives the price details from the selection in the store and computes them anew only when that
 * object changes.
 */
import { useMemo } from "react";
import { selectFlightSearchSelectedData } from "@/features/flight-search/shared";
import { useAppSelector } from "@/state/hooks";
import { getPriceDetails } from "./getPriceDetails";

export const usePriceDetails = () => {
  const selection = useAppSelector(selectFlightSearchSelectedData);
  return useMemo(() => getPriceDetails(selection), [selection]);
};

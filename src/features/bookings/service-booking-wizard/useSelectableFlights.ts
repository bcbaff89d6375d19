import { useCallback, useEffect, useRef, useState } from "react";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import type { ServiceBookingFlight } from "../records/ServiceBooking";
import { loadSelectableFlights } from "./loadSelectableFlights";

export interface WantedFlight {
  origin?: string;
  destination?: string;
  departureDate?: string;
  /** Of the flight there, when this is the one back. */
  outboundArrival?: string;
}

/** What is sent with the booking. */
const copyFlight = ({
  arrival,
  carrier,
  departure,
  destination,
  flightNumber,
  origin,
}: ServiceBookingFlight): ServiceBookingFlight => ({
  arrival,
  carrier,
  departure,
  destination,
  flightNumber,
  origin,
});

/** The flights of one day between two airports; a single one is chosen at once. */
export const useSelectableFlights = (
  { origin, destination, departureDate, outboundArrival }: WantedFlight,
  onSelect: (flight: ServiceBookingFlight | undefined) => void,
) => {
  const [flights, setFlights] = useState<ServiceBookingFlight[]>();
  const [hasFailed, setHasFailed] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const select = useNewestRef(onSelect);
  const newestLoad = useRef(0);

  const load = useCallback(async () => {
    newestLoad.current += 1;
    const ownLoad = newestLoad.current;
    if (!origin || !destination || !departureDate) return;
    setIsLoading(true);
    const found = await loadSelectableFlights(origin, destination, departureDate, outboundArrival);
    if (ownLoad !== newestLoad.current) return;
    const offered = found?.map(copyFlight);
    setIsLoading(false);
    setHasFailed(!offered);
    setFlights(offered);
    select.current(offered?.length === 1 ? offered[0] : undefined);
  }, [origin, destination, departureDate, outboundArrival, select]);

  useEffect(() => {
    void load();
    return () => {
      newestLoad.current += 1;
      // A flight of another day or route must not stay chosen.
      setHasFailed(false);
      setFlights(undefined);
      select.current(undefined);
    };
  }, [load, select]);

  return { flights, hasFailed, isLoading, load };
};

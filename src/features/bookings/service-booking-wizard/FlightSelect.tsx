import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { getLocalTime } from "@/common/dates";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { PickerSelect } from "@/ui/components/PickerSelect";
import type { ServiceBookingFlight } from "../records/ServiceBooking";
import { loadSelectableFlights } from "./loadSelectableFlights";

interface FlightSelectProps {
  origin?: string;
  destination?: string;
  departureDate?: string;
  flight?: ServiceBookingFlight;
  onSelect: (flight: ServiceBookingFlight | undefined) => void;
  flightLabel: string;
  flightPlaceholder: string;
  flightIssue?: string;
}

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

const getFlightString = (flight: ServiceBookingFlight | undefined) =>
  flight
    ? `${getLocalTime(flight.departure)} ${flight.carrier}${flight.flightNumber}`
    : "invalid_flight";

/** Offers the flights of one day between two airports; a single one is chosen at once. */
export const FlightSelect = ({
  origin,
  destination,
  departureDate,
  flight,
  onSelect,
  flightLabel,
  flightPlaceholder,
  flightIssue,
}: FlightSelectProps) => {
  const { t } = useTranslation();
  const [flights, setFlights] = useState<ServiceBookingFlight[]>();
  const select = useNewestRef(onSelect);

  useEffect(() => {
    if (!origin || !destination || !departureDate) return;
    let isCurrent = true;
    void loadSelectableFlights(origin, destination, departureDate).then((found) => {
      if (!isCurrent) return;
      const offered = found.map(copyFlight);
      setFlights(offered);
      select.current(offered.length === 1 ? offered[0] : undefined);
    });
    return () => {
      isCurrent = false;
      // A flight of another day or route must not stay chosen.
      setFlights(undefined);
      select.current(undefined);
    };
  }, [origin, destination, departureDate, select]);

  const items = (flights ?? []).map((offered, index) => ({
    label: getFlightString(offered),
    value: `${offered.flightNumber} ${index}`,
  }));
  const chosenItem = items[flights && flight ? flights.indexOf(flight) : -1];
  const hint = items.length > 0 ? t("general:please_select") : t("general:no_flights_found");

  return (
    <PickerSelect
      label={flightLabel}
      items={items}
      value={chosenItem?.value}
      onValueChange={(_value, row) => onSelect(flights?.[row - 1])}
      placeholderValue={flights ? hint : flightPlaceholder}
      disabled={items.length < 2}
      error={flightIssue}
      testID="flight"
    />
  );
};

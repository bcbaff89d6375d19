/*
 * Lets the user pick one flight from those loaded for an origin, a destination and a date. The
 * list comes from useSelectableFlights, while the chosen flight is held by the parent, which
 * learns of it through onSelect and hands it back as a prop. When loading fails, a banner offers
 * to run the same load again.
 */
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { getLocalTime } from "@/common/dates";
import { PickerSelect } from "@/ui/components/PickerSelect";
import { Spacer } from "@/ui/components/Spacer";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { createFormPageStyles } from "@/ui/forms/createFormPageStyles";
import { ErrorViewSize, SomethingWentWrong } from "@/ui/navigation/SomethingWentWrong";
import type { ServiceBookingFlight } from "../records/ServiceBooking";
import { useSelectableFlights, type WantedFlight } from "./useSelectableFlights";

interface FlightSelectProps extends WantedFlight {
  flight?: ServiceBookingFlight;
  onSelect: (flight: ServiceBookingFlight | undefined) => void;
  flightLabel: string;
  flightPlaceholder: string;
  flightIssue?: string;
}

const getFlightString = (flight: ServiceBookingFlight | undefined) =>
  flight
    ? `${getLocalTime(flight.departure)} ${flight.carrier}${flight.flightNumber}`
    : "invalid_flight";

/** Offers the flights of one day between two airports; a single one is chosen at once. */
export const FlightSelect = ({
  flight,
  onSelect,
  flightLabel,
  flightPlaceholder,
  flightIssue,
  ...wanted
}: FlightSelectProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createFormPageStyles);
  const { flights, hasFailed, isLoading, load } = useSelectableFlights(wanted, onSelect);

  // The index keeps the values distinct when two flights share a number: 1660 twice gives "1660 0"
  // and "1660 1".
  const items = (flights ?? []).map((offered, index) => ({
    label: getFlightString(offered),
    value: `${offered.flightNumber} ${index}`,
  }));
  // Compares by identity, so the parent must hand back the very object it got from onSelect; a
  // copy would show as not chosen. The index -1 yields no item.
  const chosenItem = items[flights && flight ? flights.indexOf(flight) : -1];
  const hint = items.length > 0 ? t("general:please_select") : t("general:no_flights_found");

  // Row 1 stands for flights[0], so row 0 clears the choice. With fewer than two flights there is
  // nothing to decide, hence the disabled picker.
  return (
    <>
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
      {hasFailed && (
        <>
          <Spacer />
          <View style={styles.banner}>
            <SomethingWentWrong
              size={ErrorViewSize.Small}
              errorMessageKey="error_flights"
              onTryAgain={load}
              isTryingAgain={isLoading}
            />
          </View>
        </>
      )}
    </>
  );
};

/*
 * Draws the inputs for one leg of the trip: airports, date and flight. It keeps no values of its
 * own; each choice goes up through onUpdate, and the parent hands the changed form back. Airports
 * and date, whether chosen or preset, are also passed to the flight list.
 */
import { useTranslation } from "react-i18next";
import { deviceLocalDateToDateOnly, removeTime } from "@/common/dates";
import type { FormValues } from "@/common/forms";
import { DatePicker } from "@/ui/components/DatePicker";
import { ListSelect } from "@/ui/components/ListSelect";
import { Spacer } from "@/ui/components/Spacer";
import { tID } from "@/ui/design-system/testIdentifiers";
import { FlightSelect } from "./FlightSelect";
import type { LegForm } from "./flightSchema";

/**
 * What is known of a leg before the user has entered anything.
 */
export interface LegDefaults {
  defaultOrigin?: string;
  defaultDestination?: string;
  /** Of the flight there, when this leg is the one back. */
  outboundArrival?: string;
  /**
   * Takes the place of the date input, which is then left out, and goes to the flight list instead
   * of the form's date.
   */
  fixedDate?: string;
  /**
   * Leaves out both airport lists. The presets still count, and with no input to fill them they
   * have to be given.
   */
  hideAirports?: boolean;
}

interface FlightDetailsProps extends LegDefaults {
  airports: { code: string; name: string }[];
  formValues: LegForm;
  /**
   * Gets only the field that has changed, so the receiver has to merge it into the rest.
   */
  onUpdate: (changes: FormValues<LegForm>) => void;
}

export const FlightDetails = ({
  airports,
  formValues: { originAirportCode, destinationAirportCode, date, flight },
  onUpdate,
  defaultOrigin,
  defaultDestination,
  outboundArrival,
  fixedDate,
  hideAirports,
}: FlightDetailsProps) => {
  const { t } = useTranslation();
  // An empty value falls back to the preset, so a preset can be replaced but not cleared: "" with
  // the preset "FRA" gives "FRA", while "MUC" stays "MUC".
  const origin = originAirportCode.value || defaultOrigin;
  const destination = destinationAirportCode.value || defaultDestination;
  // The flight back can be dated no earlier than the arrival of the flight there. Without such an
  // arrival the limit is today by the phone's calendar.
  const minDate = outboundArrival
    ? removeTime(outboundArrival)
    : deviceLocalDateToDateOnly(new Date());
  // Errors are text keys and are translated here. With undefined nothing is looked up and the
  // input gets no error.
  const translateError = (error: string | undefined) => error && t(error, { ns: "general" });

  return (
    <>
      {!hideAirports && (
        <>
          <ListSelect
            label={t("general:dept_airport_city")}
            searchableContent={airports}
            value={origin}
            onSelect={(code) => onUpdate({ originAirportCode: code })}
            error={translateError(originAirportCode.error)}
            identityTag="general:dept_airport_city"
            testID={tID("departure_airport")}
          />
          <Spacer />
          <ListSelect
            label={t("general:arrival_airport_city")}
            searchableContent={airports}
            value={destination}
            onSelect={(code) => onUpdate({ destinationAirportCode: code })}
            error={translateError(destinationAirportCode.error)}
            identityTag="general:arrival_airport_city"
            testID={tID("arrival_airport")}
          />
          <Spacer />
        </>
      )}
      {!fixedDate && (
        <>
          <DatePicker
            label={t("general:dept_date")}
            initialDate={date.value}
            minimumDate={minDate}
            onDateChange={(value) => onUpdate({ date: value })}
            error={translateError(date.error)}
            identityTag="dept_date"
            testID={tID("return_date")}
          />
          <Spacer />
        </>
      )}
      <FlightSelect
        origin={origin}
        destination={destination}
        departureDate={fixedDate ?? date.value}
        outboundArrival={outboundArrival}
        flight={flight.value}
        onSelect={(value) => onUpdate({ flight: value })}
        flightLabel={t("general:flight_headline")}
        flightPlaceholder={t("general:flight_select")}
        flightIssue={translateError(flight.error)}
      />
    </>
  );
};

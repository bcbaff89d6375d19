/*
 * Lets the user choose the flight for one leg and hands it on once the form is valid.
 * FlightDetails shows the fields and reports each change, and "Continue" adds the presets and
 * validates everything against flightSchema. A valid form passes its flight to onUpdate; an
 * invalid one gets its errors written back into the fields. Airports and date only serve the
 * choice and don't leave this component on their own.
 */
import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import { useFormFields } from "@/common/hooks/useFormFields";
import { useResourceBundleAsSortedObject } from "@/i18n/useResourceBundleAsSortedObject";
import { ButtonName } from "@/services/platform/analytics";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { Checkbox } from "@/ui/components/Checkbox";
import { RefusalContext } from "@/ui/components/InputHolder";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { textLooks } from "@/ui/design-system/typography";
import { useRefusal } from "@/ui/forms/useRefusal";
import type { ServiceBookingFlight } from "../records/ServiceBooking";
import { FlightDetails, type LegDefaults } from "./FlightDetails";
import { flightSchema, initialLegSelectionFormValues } from "./flightSchema";
import { validate } from "./validate";

export interface FlightOptions {
  oneWay: boolean;
  differentAirports: boolean;
}

interface FlightSearchProps extends LegDefaults {
  flightOptions: FlightOptions;
  /**
   * Without it the two checkboxes aren't drawn, and the options can't be changed on this page.
   */
  setFlightOptions?: (options: FlightOptions) => void;
  onUpdate: (flight: ServiceBookingFlight) => void;
  /**
   * Changes the heading only. What sets the return flight apart otherwise comes in through the
   * presets.
   */
  secondFlight?: boolean;
}

/** The page of the outbound or the return flight. */
export const FlightSearch = ({
  flightOptions,
  setFlightOptions,
  onUpdate,
  secondFlight,
  ...defaults
}: FlightSearchProps) => {
  const { t } = useTranslation();
  const names = useResourceBundleAsSortedObject({
    namespace: "translationBundle",
    key: "airports",
  });
  // The code becomes part of the name, as in "Frankfurt (FRA)". The list stays the same object
  // while the names do.
  const airports = useMemo(
    () => names.map(({ code, name }) => ({ code, name: `${name} (${code})` })),
    [names],
  );
  const { fields, setFields, change } = useFormFields(initialLegSelectionFormValues);
  const { refusal, refuse } = useRefusal();

  const submit = () => {
    const { originAirportCode, destinationAirportCode, date } = fields;
    const { defaultOrigin, defaultDestination, fixedDate } = defaults;
    // The presets are not part of the form's state, so they are filled in here by the same rules
    // by which FlightDetails shows them. Otherwise an airport that is visible on the page would be
    // validated as empty. With "" in the form and "FRA" as preset, "FRA" is checked.
    const validation = validate(flightSchema, {
      ...fields,
      originAirportCode: { value: originAirportCode.value || defaultOrigin },
      destinationAirportCode: { value: destinationAirportCode.value || defaultDestination },
      date: { value: fixedDate ?? date.value },
    });
    if (validation.valid) {
      // Only the flight goes on, so anything the caller needs of the leg has to be read from it.
      onUpdate(validation.values.flight);
    } else {
      // The checked values carry the errors, which FlightDetails reads from each field and
      // translates.
      setFields(validation.validatedValues);
      refuse();
    }
  };

  return (
    <>
      {setFlightOptions && (
        <>
          <Checkbox
            label={t("general:one_way")}
            checked={flightOptions.oneWay}
            onChange={(oneWay) => setFlightOptions({ ...flightOptions, oneWay })}
            identityTag="one_way"
          />
          <Checkbox
            label={t("general:different_airports")}
            checked={flightOptions.differentAirports}
            onChange={(differentAirports) =>
              setFlightOptions({ ...flightOptions, differentAirports })
            }
            identityTag="different_airports"
          />
          <Spacer />
        </>
      )}
      <Text {...textLooks.title} accessibilityRole="header" spacing="gapL">
        {secondFlight ? t("general:return_flight_data") : t("general:first_flight_data")}
      </Text>
      <RefusalContext value={refusal}>
        <FlightDetails {...defaults} airports={airports} formValues={fields} onUpdate={change} />
      </RefusalContext>
      <Spacer size="gapXxl" />
      <ButtonWithClickLogging
        type="primary"
        name={ButtonName.TOUR_OPERATOR_CONTINUE}
        label={t("general:continue")}
        onPress={submit}
        identityTag="continue"
      />
    </>
  );
};

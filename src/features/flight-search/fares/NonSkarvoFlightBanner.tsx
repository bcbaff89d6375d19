/*
 * Names the routes of a flight that carriers other than SKARVO_CARRIER_ID operate, and renders
 * nothing if there are none or economy is shown. The schedule is reduced to its flights, these are
 * filtered by carrier, and each one left becomes a pair of airport names with the separator that
 * precedes it. The visible text and the plain string for the banner are both built from these
 * parts, so they list the same routes in the same order.
 */
import { Fragment, useEffect } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { SKARVO_CARRIER_ID } from "@/common/constants";
import { getAirportName } from "@/i18n/airportNames";
import type { FlightVacancy } from "@/services/backend/flight-offer/vacancyRecords";
import { CompartmentId } from "@/services/backend/master-data/enumerations";
import { logDebugInfo } from "@/services/platform/logging";
import { Banner } from "@/ui/components/Banner";
import { MarkupTranslatedText } from "@/ui/components/MarkupTranslatedText";
import { removeMarkup } from "@/ui/components/removeMarkup";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { mapScheduleToFlightDetailListItems } from "../vacancies/flightSchedule";

interface NonSkarvoFlightBannerProps {
  flightVacancy: Pick<FlightVacancy, "schedule"> | null;
  selectedCompartment: CompartmentId;
}

const markup = {
  textProps: textLooks.detail,
  boldCategory: textLooks.strongDetail,
};

/**
 * The negative margin cancels the gapL padding of the fare list around it, so the two have to
 * change together.
 */
const createStyles = ({ spacing }: StyleContext) =>
  // A banner keeps its own distance to the sides of the screen.
  StyleSheet.create({ besideCards: { marginHorizontal: -spacing.gapL } });

/**
 * flatMap drops the entries that aren't flights, such as stopovers, and unwraps the others in the
 * same pass.
 */
const listFlights = ({ schedule }: Pick<FlightVacancy, "schedule">) =>
  mapScheduleToFlightDetailListItems(schedule).flatMap((item) =>
    item.type === "FLIGHT" ? [item.flight] : [],
  );

/**
 * One designator of another carrier is enough. A flight without designators doesn't count as a
 * partner flight, because some is false for an empty list.
 */
const isPartnerFlight = ({ designators = [] }: ReturnType<typeof listFlights>[number]) =>
  designators.some(({ carrierId }) => carrierId !== SKARVO_CARRIER_ID);

/** Tells that partner airlines fly in economy only, whatever cabin is booked. */
export const NonSkarvoFlightBanner = ({
  flightVacancy,
  selectedCompartment,
}: NonSkarvoFlightBannerProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const isConcerned = flightVacancy !== null && selectedCompartment !== CompartmentId.ECONOMY;
  const flights = isConcerned ? listFlights(flightVacancy) : [];
  const partnerFlights = flights.filter(isPartnerFlight);
  const hasFlights = flights.length > 0;
  const hasPartnerFlights = partnerFlights.length > 0;

  // Depends on booleans because the flight arrays are new on each render and would log every time.
  // The message tells a schedule without any flights from one that has flights but none by a
  // partner.
  useEffect(() => {
    if (!isConcerned || hasPartnerFlights) return;
    void logDebugInfo(
      hasFlights
        ? "No non-Skarvo flights available for defeeder"
        : "No segments available for defeeder check",
    );
  }, [isConcerned, hasFlights, hasPartnerFlights]);

  // Has to stay below the hooks, which must run on renders without a banner as well.
  if (!hasPartnerFlights) return null;

  // Each separator stands before its route: three routes get "", ", " and " and ". The first
  // position is checked before the last, so a single route, which is both, gets no "and".
  const parts = partnerFlights.map(({ originId, destinationId }, index) => {
    const isLast = index === partnerFlights.length - 1;
    return {
      separator: index === 0 ? "" : isLast ? ` ${t("general:and")} ` : ", ",
      values: {
        from: getAirportName(t, originId),
        to: getAirportName(t, destinationId ?? ""),
      },
    };
  });
  // The same sentence as the visible one, but put together as a string. Its parts are joined
  // without spaces, so any space around the routes has to come from the translations.
  const spokenRoutes = parts.map(
    ({ separator, values }) => separator + t("general:defeeder_from_to", values),
  );

  return (
    <View style={styles.besideCards}>
      <Banner
        stringifiedDescription={removeMarkup(
          [t("general:defeeder_pretext"), ...spokenRoutes, t("general:defeeder_posttext")].join(""),
        )}
        description={
          <>
            {t("general:defeeder_pretext")}
            {parts.map(({ separator, values }) => (
              <Fragment key={`${values.from}-${values.to}`}>
                {separator}
                <MarkupTranslatedText
                  i18nKey="general:defeeder_from_to"
                  values={values}
                  {...markup}
                />
              </Fragment>
            ))}
            <MarkupTranslatedText i18nKey="general:defeeder_posttext" {...markup} />
          </>
        }
      />
    </View>
  );
};

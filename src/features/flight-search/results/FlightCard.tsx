/*
 * Shows one found flight with its timeline, its lowest price for the passengers and a button to
 * choose it. The cheapest bookable fare decides about price, button and the warning of few seats.
 * The details wait in a bottom sheet that opens from a link. Since the card is memoized, it is
 * spared a new rendering only if its caller passes the same flight, fareTypes and onFlightSelected
 * objects again.
 */
import { memo, useRef } from "react";
import { useTranslation } from "react-i18next";
import type { PaxTypeId } from "@/services/backend/master-data/enumerations";
import { AnalyticsParam } from "@/services/platform/analytics";
import { type BottomSheetHandle, BottomSheetWithChildren } from "@/ui/components/BottomSheet";
import { Button } from "@/ui/components/Button";
import { Spacer } from "@/ui/components/Spacer";
import { Tag } from "@/ui/components/Tag";
import { TextLink } from "@/ui/components/TextLink";
import { ElementID, generateTestID } from "@/ui/design-system/testIdentifiers";
import type { FlightPosition } from "../FlightPosition";
import { FlightCardFrame } from "../flight-card/FlightCardFrame";
import { FlightTimeline } from "../flight-card/FlightTimeline";
import { PriceFooter } from "../flight-card/PriceFooter";
import type { FlightVacancyGroup } from "../state/FlightSearchSelectedData";
import { useLogTap } from "../useLogTap";
import { findCheapestFare } from "../vacancies/flightVacancies";
import { listBookableFares } from "../vacancies/passengerFares";
import { FlightDetailBottomSheetContent } from "./FlightDetailBottomSheetContent";

interface FlightCardProps {
  flight: FlightVacancyGroup;
  /** Those that need a fare of their own. Without them there is no price. */
  fareTypes?: PaxTypeId[];
  /** Without it the flight can only be looked at. */
  onFlightSelected?: (flight: FlightVacancyGroup) => void;
  /** The card's place in its list. */
  index: number;
}

/**
 * The warning shows for 1 to 8 seats; with 9 or more there is none.
 */
const MOST_SEATS_TO_WARN_OF = 8;

/** One flight of the results with its lowest price. */
export const FlightCard = memo(
  ({ flight, fareTypes, onFlightSelected, index }: FlightCardProps) => {
    const { t } = useTranslation();
    const logTap = useLogTap();
    const details = useRef<BottomSheetHandle>(null);
    const { flightId, currencyId, vacancies } = flight;
    // Stays undefined in two cases: no fareTypes were given, or no fare can be booked for them.
    // The next line tells the two apart.
    const cheapestFare = fareTypes && findCheapestFare(listBookableFares(vacancies, fareTypes));
    // Without fareTypes there is nothing to check, so the flight may be chosen although it has no
    // price. With them a fare must have been found; otherwise the footer gives the reason in place
    // of the button. An empty list counts as given.
    const canSelect = !fareTypes || cheapestFare !== undefined;
    // Seats of the cheapest fare, not of the whole flight. 0 stands for unknown as well, and shows
    // no warning.
    const freeSeats = cheapestFare?.freeSeats ?? 0;
    // Built on the place in the list, so it belongs to the position and not to the flight. Without
    // a part it names the card itself.
    const getPartID = (part?: string) => generateTestID(["flight_card_widget", index, part]);

    // Opens the sheet through its ref, and does nothing more than log while the sheet isn't
    // mounted.
    const showDetails = () => {
      logTap("details_button");
      details.current?.present();
    };
    // Hands on the whole group, not just its id, after the tap has been logged.
    const select = () => {
      logTap("select_flight_button", { [AnalyticsParam.FlightId]: flightId });
      onFlightSelected?.(flight);
    };

    // The card stands for the whole flight, so both ends of its timeline are filled.
    return (
      <FlightCardFrame
        testID={getPartID()}
        footerChildren={
          <PriceFooter
            price={cheapestFare?.price}
            currencyId={currencyId}
            obstacle={canSelect ? undefined : t("general:no_fares_for_passengers")}
            testIDs={{ price: getPartID("price"), hint: getPartID("price_hint") }}
          >
            {onFlightSelected && canSelect && (
              <Button
                size="small"
                label={t("general:flight_select")}
                onPress={select}
                identityTag="flight_select"
                testID={getPartID(ElementID.cta)}
              />
            )}
          </PriceFooter>
        }
      >
        {freeSeats > 0 && freeSeats <= MOST_SEATS_TO_WARN_OF && (
          <>
            <Tag type="warning" label={t("general:seats_left", { count: freeSeats })} />
            <Spacer size="gapS" />
          </>
        )}
        <FlightTimeline
          flight={flight}
          isFirstSegment
          isLastSegment
          detailButtonChild={
            <TextLink
              label={t("general:flight_details")}
              icon="ArrowFilledSmallBottom"
              onPress={showDetails}
            />
          }
          testID={getPartID(ElementID.route)}
        />
        <BottomSheetWithChildren ref={details}>
          <FlightDetailBottomSheetContent
            flightId={flightId}
            flightPosition={flight.flightPosition as FlightPosition}
          />
        </BottomSheetWithChildren>
      </FlightCardFrame>
    );
  },
);
// The function inside memo has no name of its own, so React's tools need this one.
FlightCard.displayName = "FlightCard";

import { createSelector } from "@reduxjs/toolkit";
import type { OriginOrDestination } from "@/services/backend/master-data/enumerations";
import type { RootState } from "@/state/RootState";
import { FlightPosition } from "../FlightPosition";
import { selectFlightSearchSelectedData, selectJourneyType } from "./selectors";

const selectOrigins = (state: RootState) => selectFlightSearchSelectedData(state).origins;
const selectDestinations = (state: RootState) => selectFlightSearchSelectedData(state).destinations;

const OPPOSITE = { ORIGIN: "DESTINATION", DESTINATION: "ORIGIN" } as const;

/**
 * Asks for the airports that one side of the search can choose, given the other side. The inverse asks
 * the same of the flight back, where that side is the other end.
 */
export const selectGetAirportsQuery = createSelector(
  [
    selectJourneyType,
    selectOrigins,
    selectDestinations,
    (_: RootState, side: OriginOrDestination = "ORIGIN") => side,
    (_: RootState, __?: OriginOrDestination, isInverse = false) => isInverse,
  ],
  (journeyType, origins, destinations, side, isInverse) => {
    const chosen = side === "ORIGIN" ? destinations : origins;
    const asked = isInverse ? OPPOSITE[side] : side;
    return {
      journeyType,
      embed: ["country" as const],
      flightPosition: isInverse ? FlightPosition.inbound : FlightPosition.outbound,
      originIds: asked === "DESTINATION" ? chosen : [],
      destinationIds: asked === "ORIGIN" ? chosen : [],
      originOrDestination: asked,
    };
  },
);

/*
 * Turns the search in the store into the parameters of a request for flights on one leg. For the
 * way back, origins and destinations swap and the inbound date is used. The result is memoised on
 * its inputs, so an unchanged search yields the same object.
 */
import { createSelector } from "@reduxjs/toolkit";
import type { FlightVacancyOptionalFields } from "@/services/backend/flight-offer/enumerations";
import type { RootState } from "@/state/RootState";
import { selectAvailableTariffs, selectPreferredCurrency } from "@/state/system/selectors";
import { FALLBACK_TARIFF_IDS } from "../constants";
import { FlightPosition } from "../FlightPosition";
import { listPaxTypes } from "../vacancies/passengerFares";
import { getAgencyId } from "./getAgencyId";
import { selectFlightSearchSelectedData } from "./selectors";

/**
 * Each screen makes a selector of its own, once, and gives it the same list of fields every time: the
 * parameters are the key of the cached answer.
 */
export const makeSelectFlightVacancyParams = () => {
  const select = createSelector(
    [
      selectFlightSearchSelectedData,
      selectPreferredCurrency,
      selectAvailableTariffs,
      (_: RootState, position: FlightPosition) => position,
      (_: RootState, __: FlightPosition, fields?: FlightVacancyOptionalFields[]) => fields,
      (_: RootState, __: FlightPosition, ___: unknown, agencyId: string) => agencyId,
    ],
    (selected, currency, tariffs, flightPosition, fields, agencyId) => {
      const { origins, destinations, outboundDate, inboundDate, journeyType, pax } = selected;
      const isOutbound = flightPosition === FlightPosition.outbound;
      // An empty or missing date becomes undefined, which leaves the day open.
      const day = (isOutbound ? outboundDate : inboundDate) || undefined;
      // Infants take no seat: two adults, a child and an infant need three. Tariffs without a key
      // are dropped, and the fallback applies only while the tariffs are null or undefined, not
      // when the list is empty.
      return {
        currencyId: currency.id,
        originIds: isOutbound ? origins : destinations,
        destinationIds: isOutbound ? destinations : origins,
        flightPosition,
        journeyType,
        minSeats: pax.adults + pax.adolescents + pax.children,
        paxTypes: listPaxTypes(pax),
        fields,
        tariffIds:
          tariffs?.flatMap(({ apiKey }) => (apiKey ? [apiKey] : [])) ?? FALLBACK_TARIFF_IDS,
        departureFrom: day,
        departureTo: day,
        agencyId,
      };
    },
  );
  // The agency id comes in as an argument because a read inside the memoised function would go
  // unnoticed when the configuration changes.
  return (state: RootState, position: FlightPosition, fields?: FlightVacancyOptionalFields[]) =>
    select(state, position, fields, getAgencyId());
};

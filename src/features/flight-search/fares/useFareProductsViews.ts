/*
 * Requests the descriptions of what a flight's fares include, for one leg and in the preferred
 * currency. Journey type and date come from the search in the store, the flight from the caller.
 * The query is returned whole, so that the caller can combine its loading and error state with
 * that of others.
 */
import { flightSearchHooks } from "@/services/backend/flight-search/flightSearchApi";
import { FlightProductDetailsViewType, Tenant } from "@/services/backend/flight-search/records";
import { CompartmentId } from "@/services/backend/master-data/enumerations";
import { useQueryWithExtensions } from "@/services/backend/queries/useQueryWithExtensions";
import { useRecordedFailure } from "@/services/backend/queries/useRecordedFailure";
import { useAppSelector } from "@/state/hooks";
import { selectPreferredCurrency } from "@/state/system/selectors";
import { FlightPosition } from "../FlightPosition";
import { getAgencyId } from "../selectors/getAgencyId";
import { selectFlightSearchSelectedData } from "../selectors/selectors";

/**
 * All cabins are requested together, so showing another one needs no new request from here.
 */
const compartmentIds = Object.values(CompartmentId);
const viewTypes = [FlightProductDetailsViewType.SUMMARY, FlightProductDetailsViewType.FULL];

/** What the fares of a leg's chosen flight include: in short for their cards, then in full. */
export const useFareProductsViews = (flightPosition: FlightPosition, flightId: string) => {
  const currencyId = useAppSelector(selectPreferredCurrency).id;
  const { journeyType, outboundDate, inboundDate } = useAppSelector(selectFlightSearchSelectedData);
  const isOutbound = flightPosition === FlightPosition.outbound;
  // The date follows the leg: the inbound flight is asked for with inboundDate. A null date is
  // passed on as undefined.
  const queries = {
    currencyId,
    journeyType,
    viewTypes,
    flightId,
    flightPosition,
    bookingDate: (isOutbound ? outboundDate : inboundDate) ?? undefined,
    compartmentIds,
    agencyId: getAgencyId(),
    tenant: Tenant.MOBILE,
  };
  const query = useQueryWithExtensions(
    flightSearchHooks,
    "getFlightProductDetailsViews",
    { queries },
    // What another flight's fares include says nothing about these.
    { placeholderData: undefined },
  );
  // The flight's id goes along with the error, so that a record tells which flight it concerned.
  useRecordedFailure("TariffSelection>getFlightProductDetailsViews", query.error, { flightId });
  return query;
};

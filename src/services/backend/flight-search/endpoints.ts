/*
 * Describes the one call of the flight-search service, which gives the products of a flight's
 * tariffs in one or more views. It borrows the error bodies and the rule for `flightPosition` from
 * the flight-offer service, so changes there apply here as well.
 */
import { z } from "zod";

import { errors } from "../flight-offer/errors";
import { flightPosition } from "../flight-offer/fieldRules";
import { JourneyType } from "../master-data/enumerations";
import { defineEndpoints } from "../typed-client/defineEndpoints";
import { FlightProductDetailsViewType, flightProductDetailsView, Tenant } from "./records";

const text = z.string().optional();
const texts = z.array(z.string()).optional();
/**
 * Takes 504 out of the shared table and keeps the other six; `_` only receives what is dropped.
 */
const { 504: _, ...declaredErrors } = errors;

export const flightSearchEndpoints = defineEndpoints({
  /** The views come in the order of `viewTypes`. */
  getFlightProductDetailsViews: {
    method: "get",
    path: "/flightProductDetailsViews",
    queries: {
      agencyId: text,
      flightId: z.string(),
      journeyType: z.enum(JourneyType),
      flightPosition,
      tariffIds: texts,
      compartmentIds: texts,
      currency: text,
      currencyId: text,
      bookingDate: text,
      viewTypes: z.array(z.enum(FlightProductDetailsViewType)),
      tenant: z.enum(Tenant).optional(),
    },
    response: z.array(flightProductDetailsView),
    errors: declaredErrors,
  },
});

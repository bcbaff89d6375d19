/*
 * Compares the operating carriers of a booking's legs with a configured list and posts one alert
 * if they meet. The list is read anew from the configuration at each call. Errors are logged and
 * not passed on, so a bad setting costs the alert but doesn't stop the caller.
 */
import { isRecord } from "@/common/isRecord";
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { i18n } from "@/i18n/i18n";
import { logError } from "@/services/platform/logging";
import type { AppDispatch } from "@/state/RootState";
import { uiSlice } from "@/state/ui/uiSlice";
import type { BookingDetails } from "../records/BookingDetails";
import { getFlightSegments } from "../records/getFlightJourneys";

/**
 * Expects JSON such as {"carriers":["XX"]}. A blank setting or another shape gives an empty list,
 * while malformed JSON throws and is caught in checkDowngrade.
 */
function readDowngradedCarriers(): unknown[] {
  const setting = getConfigValue(ConfigValues.FLIGHTCARRIER_DOWNGRADE).trim();
  const value: unknown = setting ? JSON.parse(setting) : undefined;
  return isRecord(value) && Array.isArray(value.carriers) ? value.carriers : [];
}

const getOperatingCarriers = (booking: BookingDetails) =>
  getFlightSegments(booking)
    .flatMap(({ legs }) => legs)
    .map(({ operatingCarrier }) => operatingCarrier);

/** Tells the passenger when a carrier of the booking flies without Premium Economy for the time being. */
export function checkDowngrade(booking: BookingDetails, dispatch: AppDispatch): void {
  try {
    const downgraded = readDowngradedCarriers();
    if (downgraded.length === 0) return;
    // Codes must be equal including letter case. One match is enough, so several affected legs
    // still give a single alert.
    if (!getOperatingCarriers(booking).some((carrier) => downgraded.includes(carrier))) return;
    const title = i18n.t("general:airline_class");
    const message = i18n.t("general:change_no_prem_eco");
    dispatch(uiSlice.actions.postAlert({ title, message }));
  } catch (error) {
    logError({ functionName: "checkDowngrade", error });
  }
}

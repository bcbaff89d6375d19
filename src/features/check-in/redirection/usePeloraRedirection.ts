/*
 * Decides whether the next leg of a booking is checked in elsewhere, and opens the configured
 * address on demand. The hook reads the booking and leaves the decision to a plain function, which
 * compares the next leg with two ranges of flight numbers kept as text in the configuration. A
 * missing or malformed value turns the redirection off instead of breaking the caller.
 */
import { useMemo } from "react";
import { z } from "zod";
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { type BookingRetrieval, getLegsFromBooking, getNextLeg } from "@/features/bookings";
import { useBooking } from "@/features/bookings/shared";
import { i18n } from "@/i18n/i18n";
import { logger } from "@/services/platform/logging";
import { openExternalLink } from "@/ui/components/outsideLinks";
import { isFlightMatchingPeloraCriteria } from "./peloraFlights";

const range = z.tuple([z.number(), z.number()]);
/**
 * Takes JSON such as "[100, 200]". Broken JSON and a wrong shape like "[100]" both throw, so the
 * caller needs a catch.
 */
const parseRange = (text: string) => range.parse(JSON.parse(text));

function isPeloraBooking(booking: BookingRetrieval | undefined): boolean {
  if (!booking?.bookingDetails) return false;
  const flightNumbers = getConfigValue(ConfigValues.PELORA_FLIGHT_NUMBERS);
  const operatingFlightNumbers = getConfigValue(ConfigValues.PELORA_OPERATING_FLIGHT_NUMBERS);
  if (!getConfigValue(ConfigValues.PELORA_URL) || !flightNumbers || !operatingFlightNumbers) {
    return false;
  }
  try {
    const ranges = [parseRange(flightNumbers), parseRange(operatingFlightNumbers)] as const;
    const leg = getNextLeg(getLegsFromBooking(booking.bookingDetails));
    return leg !== undefined && isFlightMatchingPeloraCriteria(leg, ...ranges);
  } catch (error) {
    logger.error("Error parsing pelora config values", error);
    return false;
  }
}

/** Flights of the sister airline are checked in on its own website. */
export function usePeloraRedirection(bookingRef: string) {
  const booking = useBooking(bookingRef);
  return {
    isPeloraRedirection: useMemo(() => isPeloraBooking(booking), [booking]),
    redirectToPelora: () =>
      openExternalLink(i18n.t("general:err_exit_app"), getConfigValue(ConfigValues.PELORA_URL)),
  };
}

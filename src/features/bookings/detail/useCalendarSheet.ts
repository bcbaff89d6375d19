/*
 * Builds an action sheet with one button for each journey and one to cancel. Choosing a journey
 * adds its flights to the calendar together. The journeys are read when the returned function is
 * called, from the booking of the latest render.
 */
import { useTranslation } from "react-i18next";
import { getFormattedDateWithoutTimezone } from "@/common/dates";
import { useActionSheet } from "@/services/platform/actionSheet";
import { logError } from "@/services/platform/logging";
import { showToastOrAlert } from "@/ui/components/notices";
import { useTheme } from "@/ui/design-system/theme";
import type { BookingDetails } from "../records/BookingDetails";
import type { BookingJourney } from "../records/BookingJourney";
import { getFlightJourneys } from "../records/getFlightJourneys";
import { selectAddToCalendarOption } from "./selectAddToCalendarOption";

/** Gives the function that offers the booking's journeys for the user's calendar. */
export const useCalendarSheet = (booking: BookingDetails | undefined) => {
  const { t } = useTranslation();
  const { isDark } = useTheme();
  const showActionSheet = useActionSheet();

  // Catches its own failures, because the button starts it without waiting and nobody else would
  // see the rejection. The error is logged and the user gets a general message.
  const add = async ({ segments }: BookingJourney) => {
    try {
      await selectAddToCalendarOption(...segments);
    } catch (error) {
      logError({ functionName: "useCalendarSheet", error });
      showToastOrAlert({ message: t("general:add_to_calendar_error") });
    }
  };

  return () =>
    showActionSheet({
      title: t("general:add_to_calendar"),
      isDark,
      buttons: [
        ...getFlightJourneys(booking).map((journey) => ({
          text: [
            journey.origin,
            journey.destination,
            getFormattedDateWithoutTimezone(journey.departure, "dd MMM yy"),
          ].join(" - "),
          // The `void` gives the sheet a handler that returns nothing.
          onPress: () => void add(journey),
        })),
        { text: t("general:cancel"), style: "cancel" as const },
      ],
    });
};

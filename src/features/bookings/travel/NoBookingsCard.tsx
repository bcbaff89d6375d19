/*
 * Draws the card that takes the place of the list when there are no bookings: a header, a line of
 * explanation and a button for adding a booking by hand. It takes no props and keeps no state of
 * its own, so it can be placed anywhere the translations are available.
 */
import { useTranslation } from "react-i18next";
import { Card } from "@/ui/components/Card";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { tID } from "@/ui/design-system/testIdentifiers";
import { textLooks } from "@/ui/design-system/typography";
import { AddBookingButton } from "./AddBookingButton";

export const NoBookingsCard = () => {
  const { t } = useTranslation();

  return (
    <Card testID={tID("trips_view_empty_booking_cards_widget")}>
      <Spacer size="gapXxl" />
      <Text
        accessibilityRole="header"
        {...textLooks.pageTitle}
        testID={tID("trips_view_empty_booking_cards_headline_title")}
      >
        {t("no_upcoming_flight")}
      </Text>
      <Spacer />
      <Text testID={tID("trips_view_empty_booking_cards_description")}>
        {t("your_flight_directory_description")}
      </Text>
      <Spacer />
      <AddBookingButton testID={tID("trips_view_empty_booking_add_booking_manually_button")} />
    </Card>
  );
};

/*
 * Draws a card whose button leads to the page where the booking can be changed. On a press,
 * getMMBURL builds the address from the booking's reference, surname and flight date, and the
 * EditBooking screen receives it as its url parameter. The card changes nothing itself;
 * FlightDetailsScreen refreshes the bookings when the passenger comes back.
 */
import { useTranslation } from "react-i18next";
import { StackScreen } from "@/navigation/routeNames";
import { ButtonName } from "@/services/platform/analytics";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { Card } from "@/ui/components/Card";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { textLooks } from "@/ui/design-system/typography";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { getMMBURL } from "../pages/getMMBURL";
import type { BookingRetrieval } from "../records/BookingRetrieval";

/** Where the extras stand on the website's page. */
const EXTRAS_ANCHOR = "anchor1";

/** Invites to change the booking on the airline's website. */
export const EditBookingCard = ({ booking }: { booking: BookingRetrieval }) => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();

  const editBooking = () => {
    const { bookingRef: bookingReference, surname, flightDate } = booking;
    // Surname and flight date can be missing from a booking, but the request takes texts, so a
    // missing one is sent as an empty text and does not stop the navigation.
    const request = { bookingReference, lastName: surname ?? "", flightDate: flightDate ?? "" };
    const url = getMMBURL(request, EXTRAS_ANCHOR);
    navigate(StackScreen.EditBooking, { url });
  };

  return (
    <Card showBorder notRounded>
      <Text accessibilityRole="header" {...textLooks.title}>
        {t("general:extras_msg1")}
      </Text>
      <Spacer />
      <ButtonWithClickLogging
        type="primary"
        name={ButtonName.BOOKING_ADDON}
        label={t("general:edit_booking")}
        identityTag="general:edit_booking"
        onPress={editBooking}
      />
    </Card>
  );
};

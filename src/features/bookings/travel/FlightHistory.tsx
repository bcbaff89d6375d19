/*
 * Lists the archived bookings below a heading with their number. Each one is drawn by the same
 * summary card as on the travel tab, marked as archived, and a cancelled booking gets a banner
 * laid over its card.
 */
import { useTranslation } from "react-i18next";
import { FlatList, StyleSheet, View } from "react-native";
import { useAppSelector } from "@/state/hooks";
import { OverlayBanner } from "@/ui/components/OverlayBanner";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { selectArchivedBookings } from "../bookingListSelectors";
import type { BookingDetails } from "../records/BookingDetails";
import { BookingSummaryCard } from "./BookingSummaryCard";
import { createBookingListStyles } from "./createBookingListStyles";

// Android draws by elevation: without a layer of its own the card would lie on the banner.
const styles = StyleSheet.create({ card: { isolation: "isolate" } });

/**
 * `isArchived` is handed down through the card to the content of its faces. The banner follows the
 * card so that it is drawn on top, and it appears only if the booking as a whole is cancelled, not
 * for a single cancelled flight.
 */
const ArchivedBooking = ({ booking, index }: { booking: BookingDetails; index: number }) => {
  const { t } = useTranslation();

  return (
    <View>
      <View style={styles.card}>
        <BookingSummaryCard booking={booking} index={index} isArchived />
      </View>
      {booking.isCancelled && (
        <OverlayBanner rounded type="error" message={t("booking_cancelled")} />
      )}
    </View>
  );
};

/** The bookings whose journeys are over. */
export const FlightHistory = () => {
  const { t } = useTranslation();
  const listStyles = useThemeAwareObject(createBookingListStyles);
  const bookings = useAppSelector(selectArchivedBookings);

  // The heading is part of the list and scrolls with it. It is drawn for an empty list too, with a
  // count of 0, and there is no separate content for that case.
  return (
    <FlatList
      data={bookings}
      keyExtractor={({ reference }) => `booking_${reference.reference}`}
      renderItem={({ item, index }) => <ArchivedBooking booking={item} index={index} />}
      ItemSeparatorComponent={Spacer}
      ListHeaderComponent={
        <>
          <Text
            center
            categoryIOS={TextCategoryIOS.SubheadlineBold}
            categoryAndroid={TextCategoryAndroid.TitleMedium}
          >
            {t("total_bookings", { count: bookings.length })}
          </Text>
          <Spacer />
        </>
      }
      style={listStyles.list}
      contentContainerStyle={listStyles.content}
    />
  );
};

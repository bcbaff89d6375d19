/*
 * Lists the upcoming bookings as cards and offers to add another one, from the header and from
 * below the list. The list is read from the store by a selector, so the screen draws again when
 * the selected bookings change. Without bookings, a card of its own takes the place of the list
 * and the lower button is left out.
 */
import { useLayoutEffect } from "react";
import { useTranslation } from "react-i18next";
import { FlatList, StyleSheet, View } from "react-native";
import { TabScreen } from "@/navigation/routeNames";
import { isBrowser } from "@/services/platform/platform";
import { useAppSelector } from "@/state/hooks";
import { Spacer } from "@/ui/components/Spacer";
import { tID } from "@/ui/design-system/testIdentifiers";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { Tokens } from "@/ui/design-system/tokens";
import { getScrollableTabScreenOptions } from "@/ui/navigation/getScrollableTabScreenOptions";
import { ModalHeaderButton } from "@/ui/navigation/ModalHeaderButton";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { selectUpcomingBookings } from "../bookingListSelectors";
import { AddBookingButton, useAddBooking } from "./AddBookingButton";
import { BookingSummaryCard } from "./BookingSummaryCard";
import { createBookingListStyles } from "./createBookingListStyles";
import { NoBookingsCard } from "./NoBookingsCard";

/**
 * Used for the first drawing and for each later batch, so the screen starts with two cards and
 * adds the rest in small steps.
 */
const CARDS_AT_A_TIME = 2;

const CardGap = () => <Spacer size="gapXxl" />;

/**
 * Brings its own gap, because the list puts separators only between items and not before the
 * footer. It is defined outside the screen to remain the same component; one created while drawing
 * would be mounted anew each time.
 */
const ButtonBelowCards = () => (
  <>
    <CardGap />
    <AddBookingButton testID={tID("trips_view_add_booking_button")} />
  </>
);

const headerStyles = StyleSheet.create({
  // The phone's header keeps this distance by itself.
  end: { marginEnd: isBrowser ? Tokens.spacing.gapL : 0 },
});

/** Translates itself, as the header is given it only once. */
const AddBookingHeaderButton = () => {
  const { t } = useTranslation();

  return (
    <View style={headerStyles.end}>
      <ModalHeaderButton isBold text={t("add")} onPress={useAddBooking()} />
    </View>
  );
};

/** The Travel tab: the upcoming bookings as the store has them. */
export const EntryScreen = () => {
  const navigation = useAppNavigation();
  const styles = useThemeAwareObject(createBookingListStyles);
  const bookings = useAppSelector(selectUpcomingBookings);

  // A layout effect runs before the screen is painted, so the header needn't appear without its
  // button first. The options hold a component and not a finished text, which lets the button
  // follow a change of language.
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <AddBookingHeaderButton /> });
  }, [navigation]);

  // Keys come from the booking reference, so a card keeps its state when others are added or
  // removed; two bookings with one reference would clash.
  return (
    <FlatList
      {...getScrollableTabScreenOptions(navigation)}
      data={bookings}
      keyExtractor={({ reference }) => `booking_${reference.reference}`}
      renderItem={({ item, index }) => <BookingSummaryCard booking={item} index={index} />}
      ItemSeparatorComponent={CardGap}
      ListEmptyComponent={NoBookingsCard}
      ListFooterComponent={bookings.length > 0 ? ButtonBelowCards : undefined}
      initialNumToRender={CARDS_AT_A_TIME}
      maxToRenderPerBatch={CARDS_AT_A_TIME}
      style={styles.list}
      contentContainerStyle={styles.content}
      testID={tID(`tab_screen_${TabScreen.TRAVEL}`)}
    />
  );
};

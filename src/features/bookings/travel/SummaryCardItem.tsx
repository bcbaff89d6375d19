/*
 * Draws one journey of a booking with the booking reference below it, and decides from the flags
 * which ways lead on to the details. One callback, openDetails, serves both the journey and the
 * options, so that an archived booking loses both ways at once. A booking that can't be retrieved
 * keeps its journey area, but disabled, and has no options beside the reference.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { StackScreen } from "@/navigation/routeNames";
import { Separator } from "@/ui/components/Separator";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import type { BookingJourney } from "../records/BookingJourney";
import { BookingOptions } from "./BookingOptions";
import { getFaceTextID } from "./getFaceTextID";
import { JourneyArea } from "./JourneyArea";

interface SummaryCardItemProps {
  journey: BookingJourney;
  bookingRef: string;
  isCancelled?: boolean;
  /**
   * Disables the journey and leaves out the options. It doesn't take openDetails away; that
   * depends on isArchived alone.
   */
  notRetrievable?: boolean;
  isArchived?: boolean;
}

const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    footer: {
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "space-between",
      flexWrap: "wrap",
      gap: spacing.gapS,
    },
  });

/** One face of a booking's card. */
export const SummaryCardItem = ({
  journey,
  bookingRef,
  isCancelled = false,
  notRetrievable = false,
  isArchived = false,
}: SummaryCardItemProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { navigate } = useAppNavigation();
  // Undefined for an archived booking, so that neither JourneyArea nor BookingOptions gets a
  // handler. Otherwise a press for "71000001" opens the details with { bookingRef: "71000001" }.
  const openDetails = isArchived
    ? undefined
    : () => navigate(StackScreen.BookingOverviewDetails, { bookingRef });

  return (
    <>
      <JourneyArea
        journey={journey}
        bookingRef={bookingRef}
        isCancelled={isCancelled}
        disabled={notRetrievable}
        onPress={openDetails}
      />
      <Spacer size="gapS" />
      <Separator />
      <Spacer size="gapS" />
      <View style={styles.footer}>
        <View accessible>
          <Text {...textLooks.strongDetail} testID={getFaceTextID("bookingRef_label")}>
            {t("booking_ref")}
          </Text>
          <Text testID={getFaceTextID("bookingRef_value")}>{bookingRef}</Text>
        </View>
        {!notRetrievable && (
          <BookingOptions
            bookingRef={bookingRef}
            onPress={openDetails}
            hideDetails={isArchived}
            isArchived={isArchived}
          />
        )}
      </View>
    </>
  );
};

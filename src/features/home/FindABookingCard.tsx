/*
 * Draws a centred card with a picture, two texts and a button that opens the search for a booking.
 * It takes no props and keeps no state, so it can be shown wherever there is no flight to present.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { ModalScreen } from "@/navigation/routeNames";
import { ButtonName } from "@/services/platform/analytics";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { Card } from "@/ui/components/Card";
import { Text } from "@/ui/components/Text";
import { tID } from "@/ui/design-system/testIdentifiers";
import { TextCategoryAndroid, TextCategoryIOS, textLooks } from "@/ui/design-system/typography";
import { FindABooking } from "@/ui/illustrations/FindABooking";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";

/**
 * Width and height in one, which keeps the drawing square.
 */
const DRAWING_SIZE = 150;

/**
 * Caps the drawing on narrow layouts: 150 is three quarters of 200, so the limit takes hold once
 * the parent is narrower than 200.
 */
const styles = StyleSheet.create({ drawing: { maxWidth: "75%" } });

/** Home without a next journey. */
export const FindABookingCard = () => {
  const { t } = useTranslation();
  // Called on press rather than while rendering; the button logs the click under its `name` and
  // then this leads to the modal screen.
  const { navigate } = useAppNavigation();

  return (
    <Card centered>
      <FindABooking
        width={DRAWING_SIZE}
        height={DRAWING_SIZE}
        style={styles.drawing}
        testID={tID("home_image_find_booking")}
      />
      <Text
        center
        accessibilityRole="header"
        {...textLooks.pageTitle}
        spacing="gapXl"
        testID={tID("home_text_card_title")}
      >
        {t("general:add_booking_msg1")}
      </Text>
      <Text
        center
        categoryIOS={TextCategoryIOS.SubheadlineBold}
        categoryAndroid={TextCategoryAndroid.TitleMedium}
        spacing="gapM"
        testID={tID("home_text_card_description")}
      >
        {t("general:add_booking_msg2")}
      </Text>
      <ButtonWithClickLogging
        name={ButtonName.FIND_FLIGHT}
        label={t("general:find_flight")}
        rightIcon="MagnifyingGlassSearchOutline"
        identityTag="general:find_flight"
        onPress={() => navigate(ModalScreen.BookingRetrieval)}
      />
    </Card>
  );
};

/*
 * Draws a round button with a cross that removes a booking from the store, but not before the user
 * has confirmed it. The press only opens the question; of the two callbacks handed over, the first
 * dispatches the removal and the second merely logs that the user backed out.
 */
import { useTranslation } from "react-i18next";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { removeBooking } from "@/features/bookings";
import { askBeforeRemoval } from "@/features/bookings/shared";
import { logDebugInfo } from "@/services/platform/logging";
import { useAppDispatch } from "@/state/hooks";
import { Icon } from "@/ui/components/Icon";
import { Touchable } from "@/ui/components/Touchable";
import { ACTIVE_OPACITY } from "@/ui/design-system/pressable";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";

interface RemoveBookingComponentProps {
  bookingRef: string;
  style?: StyleProp<ViewStyle>;
}

const SIZE = 44;

/**
 * The colour is returned beside the styles because the icon takes it as a prop. Half the size as
 * radius, 22 of 44, makes the square a circle.
 */
const createStyles = ({ colors: { background, content } }: StyleContext) => ({
  crossColor: content.inversePrimary,
  styles: StyleSheet.create({
    disc: {
      width: SIZE,
      height: SIZE,
      borderRadius: SIZE / 2,
      alignItems: "center",
      justifyContent: "center",
      backgroundColor: background.inversePrimary,
    },
    pressed: { opacity: ACTIVE_OPACITY },
  }),
});

export const RemoveBookingComponent = ({ bookingRef, style }: RemoveBookingComponentProps) => {
  const { t } = useTranslation();
  const { styles, crossColor } = useThemeAwareObject(createStyles);
  const dispatch = useAppDispatch();

  // The caller's style comes last, so it can place the button and also override the disc's own
  // values. The icon has no text, hence the label for screen readers.
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={t("general:remove_booking")}
      onPress={() =>
        askBeforeRemoval(
          () => void dispatch(removeBooking(bookingRef)),
          () => void logDebugInfo("Cancel Pressed"),
        )
      }
      style={({ pressed }) => [styles.disc, pressed && styles.pressed, style]}
    >
      <Icon name="Close" size={16} color={crossColor} />
    </Touchable>
  );
};

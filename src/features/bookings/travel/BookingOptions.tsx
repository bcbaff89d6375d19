/*
 * Draws the "options" control of a booking and opens an action sheet from it. The sheet offers to
 * cancel, to remove the booking and, unless hidden, to show the flight details. Removal passes
 * through `askBeforeRemoval` before a thunk is dispatched, and `isArchived` decides which thunk
 * that is.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { useActionSheet } from "@/services/platform/actionSheet";
import type { DialogButton } from "@/services/platform/dialog";
import { useAppDispatch } from "@/state/hooks";
import { getAccessibilityLabelAndHint } from "@/ui/components/accessibility";
import { Icon } from "@/ui/components/Icon";
import { Text } from "@/ui/components/Text";
import { getTouchSlop, Touchable } from "@/ui/components/Touchable";
import { ACTIVE_OPACITY } from "@/ui/design-system/pressable";
import { getTestIDforComponent } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useTheme, useThemeAwareObject } from "@/ui/design-system/theme";
import { removeArchivedBooking } from "../removeArchivedBooking";
import { removeBooking } from "../removeBooking";
import { askBeforeRemoval } from "./askBeforeRemoval";

interface BookingOptionsProps {
  bookingRef: string;
  /** What the sheet's entry for the flight details does. */
  onPress?: () => void;
  /**
   * Leaves out the sheet's entry for the details, and `onPress` is then never used.
   */
  hideDetails?: boolean;
  hideText?: boolean;
  /** The booking is removed from the flight history. */
  isArchived?: boolean;
}

/**
 * Sets both the drawn size and the touch slop, so the area that can be pressed follows the icon.
 */
const ICON_SIZE = 24;

const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    row: {
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "flex-end",
      gap: spacing.gapS,
    },
    pressed: { opacity: ACTIVE_OPACITY },
  });

export const BookingOptions = ({
  bookingRef,
  onPress,
  hideDetails = false,
  hideText = false,
  isArchived = false,
}: BookingOptionsProps) => {
  const { t } = useTranslation();
  const { isDark } = useTheme();
  const styles = useThemeAwareObject(createStyles);
  const showActionSheet = useActionSheet();
  const dispatch = useAppDispatch();
  // The label is used twice, for the control itself and as the label of the sheet.
  const texts = getAccessibilityLabelAndHint("bookingOptions", undefined, t);

  // The two thunks aren't interchangeable: the one for the history keeps the passes of a booking
  // that is still current, while the other works on the current bookings.
  const remove = () =>
    isArchived ? dispatch(removeArchivedBooking(bookingRef)) : dispatch(removeBooking(bookingRef));

  const showOptions = () => {
    const details: DialogButton = { text: t("routes:booking-detail>flight-details"), onPress };
    showActionSheet({
      label: texts.accessibilityLabel,
      isDark,
      buttons: [
        { text: t("cancel"), style: "cancel" },
        {
          text: t("remove_booking"),
          style: "destructive",
          // Hands `remove` over instead of calling it, so pressing this entry doesn't dispatch
          // anything by itself.
          onPress: () => askBeforeRemoval(remove),
        },
        ...(hideDetails ? [] : [details]),
      ],
    });
  };

  return (
    <Touchable
      {...texts}
      accessibilityRole="button"
      hitSlop={getTouchSlop(ICON_SIZE)}
      onPress={showOptions}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      testID={getTestIDforComponent({
        type: "touchable",
        component: "BookingOptions",
        testID: "options",
      })}
    >
      {!hideText && <Text>{t("options")}</Text>}
      <Icon name="MoreV2" size={ICON_SIZE} />
    </Touchable>
  );
};

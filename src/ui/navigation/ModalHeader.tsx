/*
 * Draws a modal's top bar for Android: a row with a back button on the left and a save button on
 * the right, and the title on a line of its own below. Each button is there only if its handler is
 * passed, so leaving out a callback removes the button. Styles come from the theme and the safe
 * area, and a shadow computed from the elevation is merged in. The component keeps no state of its
 * own: whether saving is possible and how high the header floats come in as props.
 */
import { useTranslation } from "react-i18next";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { isBrowser } from "@/services/platform/platform";
import { Text } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { Primitives } from "@/ui/design-system/tokens";
import { TextCategoryAndroid } from "@/ui/design-system/typography";
import type { HeaderTracking } from "./HeaderTracking";
import { LeftHeaderButton } from "./LeftHeaderButton";
import { ModalHeaderButton } from "./ModalHeaderButton";

/**
 * The automatic left margin of `save` keeps that button at the right edge even without a back
 * button; `space-between` alone would put a lone child at the start.
 */
const createStyles = ({ colors, spacing, safeAreaInsets }: StyleContext) =>
  StyleSheet.create({
    header: {
      width: "100%",
      backgroundColor: colors.background.primary,
      paddingBottom: spacing.gapL,
      gap: spacing.gapXs,
    },
    topInset: { paddingTop: safeAreaInsets.top },
    buttons: {
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "space-between",
      paddingHorizontal: spacing.gapXs,
    },
    save: { marginRight: spacing.gapM, marginLeft: "auto" },
    title: { paddingHorizontal: spacing.gapL },
  });

interface ModalHeaderProps extends HeaderTracking {
  title?: string;
  onBackPress?: () => unknown;
  onSavePress?: () => unknown;
  /**
   * Left out, the save button shows the translation of `general:save`.
   */
  rightButtonTitle?: string;
  isDisabled?: boolean;
  elevation?: number;
  style?: StyleProp<ViewStyle>;
}

/** Browsers don't know Android's elevation. */
const createHeaderShadow = (elevation: number): ViewStyle | undefined => {
  if (elevation <= 0) return undefined;
  // The blur equals the elevation and the offset is half of it: 4 gives "0 2px 4px #00000033".
  return isBrowser ? { boxShadow: `0 ${elevation / 2}px ${elevation}px #00000033` } : { elevation };
};

/** The header of modal forms on Android. */
export const ModalHeader = ({
  title,
  onBackPress,
  onSavePress,
  rightButtonTitle,
  isDisabled = false,
  elevation = 0,
  style,
  headerLeftIdentityTag,
  headerLeftTrackingData,
  headerRightIdentityTag,
  headerRightTrackingData,
}: ModalHeaderProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);

  // Later styles win: the caller's `style` may replace the background or the shadow, but
  // `topInset` comes last so that a `paddingTop` of the caller can't undo the distance from the
  // screen's top edge.
  return (
    <View
      style={[styles.header, createHeaderShadow(elevation), style, styles.topInset]}
      testID="modal_header"
    >
      <View style={styles.buttons}>
        {onBackPress && (
          <LeftHeaderButton
            onPress={onBackPress}
            identityTag={headerLeftIdentityTag}
            trackingData={headerLeftTrackingData}
            trackWithoutContext={Boolean(headerLeftIdentityTag)}
          />
        )}
        {onSavePress && (
          <View style={styles.save}>
            <ModalHeaderButton
              isBold
              isUnderlined
              text={rightButtonTitle ?? t("general:save")}
              tintColor={Primitives.color.brand.brand3}
              isDisabled={isDisabled}
              testID="header-save-button"
              onPress={onSavePress}
              identityTag={headerRightIdentityTag}
              trackingData={headerRightTrackingData}
              trackWithoutContext={Boolean(headerRightIdentityTag)}
            />
          </View>
        )}
      </View>
      {title && (
        <Text
          categoryAndroid={TextCategoryAndroid.HeadlineSmall}
          accessibilityRole="header"
          style={styles.title}
          testID="android_header_title"
        >
          {title}
        </Text>
      )}
    </View>
  );
};

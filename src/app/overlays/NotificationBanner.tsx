/*
 * Shows the banner at the head of the queue in the store, with a vibration when it appears. The
 * animation hook moves it in and out and reports when its time is up; then its disposal is
 * dispatched. A new object at the head starts the same course again.
 */
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated from "react-native-reanimated";
import { vibrate } from "@/services/platform/vibration";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { uiSlice } from "@/state/ui/uiSlice";
import { Icon } from "@/ui/components/Icon";
import { ScreenCover } from "@/ui/components/ScreenCover";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { BANNER_HEIGHT, useBannerAnimation } from "./useBannerAnimation";

const createStyles = ({ colors, spacing, safeAreaInsets }: StyleContext) =>
  StyleSheet.create({
    banner: {
      position: "absolute",
      top: safeAreaInsets.top,
      left: safeAreaInsets.left,
      right: safeAreaInsets.right,
      flexDirection: "row",
      alignItems: "center",
      gap: spacing.gapS,
      minHeight: BANNER_HEIGHT,
      paddingHorizontal: spacing.gapL,
      paddingVertical: spacing.gapS,
      borderBottomWidth: 4,
      borderBottomColor: colors.border.primary,
      backgroundColor: colors.background.primary,
      // The header below stays usable.
      pointerEvents: "none",
    },
    message: { flex: 1 },
  });

/** Shows the queued banners, one at a time. */
export const NotificationBanner = () => {
  const dispatch = useAppDispatch();
  const styles = useThemeAwareObject(createStyles);
  const banner = useAppSelector(({ ui }) => ui.pendingBannerNotifications[0]);
  // The disposal comes 500 + 5000 + 500 = 6000 ms after the banner's start, when it has slid out
  // again.
  const animatedStyle = useBannerAnimation(banner, () =>
    dispatch(uiSlice.actions.disposeBannerNotification()),
  );

  // Depends on the banner object, so other redraws don't make the phone vibrate again.
  useEffect(() => {
    if (banner) vibrate();
  }, [banner]);

  // Has to stay below the hooks, which React needs in the same order at every drawing, with or
  // without a banner.
  if (!banner) return null;

  // This cover comes from the shared components; the one of the same name in this folder takes no
  // isModal.
  return (
    <ScreenCover isModal={false}>
      <Animated.View role="alert" aria-live="polite" style={[styles.banner, animatedStyle]}>
        <Icon name={banner.isFailure ? "ErrorOutline" : "TickCircle"} />
        <Text style={styles.message} testID={generateTestID("notification_banner")}>
          {banner.message}
        </Text>
      </Animated.View>
    </ScreenCover>
  );
};

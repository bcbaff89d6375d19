/*
 * Renders a header button that leaves a whole flow by going back in the parent navigator, and
 * reports this to analytics. The looks depend on the platform, while the press guard and the
 * tracking come from HeaderBackButtonWithTracking.
 */
import type { HeaderBackButtonProps } from "@react-navigation/elements";
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { AnalyticsAction, AnalyticsEvent } from "@/services/platform/analytics";
import { isIOS } from "@/services/platform/platform";
import { Icon } from "@/ui/components/Icon";
import { type TrackingProps, useAnalyticsScreenContext } from "@/ui/components/tracking";
import { HeaderBackButtonWithTracking } from "./HeaderBackButtonWithTracking";
import { useAppNavigation } from "./useAppNavigation";

const CROSS_SIZE = 28;

/**
 * Keeps the touch area at 44 by 44 at least, although the cross measures only 28.
 */
const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 44, alignItems: "center", justifyContent: "center" },
});

/**
 * On iOS the word stands alone. Passing no image at all would bring back the library's own arrow.
 */
const drawNothing = () => null;
const drawCross: HeaderBackButtonProps["backImage"] = ({ tintColor }) => (
  <Icon name="XCrossOutline" size={CROSS_SIZE} color={tintColor} />
);

/** Closes the whole flow that the current screen belongs to. Platforms: a word on iOS, else a cross. */
export const ModalCloseButton = ({
  label,
  accessibilityLabel,
  trackingData,
  style,
  ...props
}: HeaderBackButtonProps & TrackingProps) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { log } = useAnalyticsScreenContext();
  const closeText = t("translationBundle:buttons:close");

  const close = () => {
    // Going back in the parent removes the nested stack with all its steps. A screen without a
    // parent navigator goes back in its own.
    (navigation.getParent() ?? navigation).goBack();
    if (!trackingData) {
      log({
        event: AnalyticsEvent.Modal,
        category: "close_button",
        action: AnalyticsAction.Tap,
      });
    }
  };

  // The spread comes first, so the image, the tag and the press handler here replace those of a
  // caller. A label or an accessibility label from the caller is kept.
  return (
    <HeaderBackButtonWithTracking
      {...props}
      style={[styles.button, style]}
      label={label ?? (isIOS ? closeText : undefined)}
      backImage={isIOS ? drawNothing : drawCross}
      accessibilityLabel={accessibilityLabel ?? closeText}
      identityTag="modal_close"
      trackingData={trackingData}
      onPress={close}
    />
  );
};

/*
 * Renders a header button that dispatches a step back and reports it to analytics. The press guard
 * and the tracking come from HeaderBackButtonWithTracking, which gets goBack as its handler.
 */
import type { HeaderBackButtonProps } from "@react-navigation/elements";
import { CommonActions, useNavigation } from "@react-navigation/native";
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { AnalyticsAction, AnalyticsEvent } from "@/services/platform/analytics";
import { isIOS } from "@/services/platform/platform";
import { Icon } from "@/ui/components/Icon";
import { type TrackingProps, useAnalyticsScreenContext } from "@/ui/components/tracking";
import { HeaderBackButtonWithTracking } from "./HeaderBackButtonWithTracking";

const styles = StyleSheet.create({ button: { marginLeft: 0 } });

/** Goes back one step; from the first screen of a modal's own stack that closes the modal. */
export const ModalBackButton = ({
  onPress,
  trackingData,
  tintColor,
  style,
  ...props
}: HeaderBackButtonProps & Pick<TrackingProps, "trackingData">) => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { log } = useAnalyticsScreenContext();

  // The caller's onPress runs before the step back and can't prevent it by what it returns.
  const goBack = () => {
    onPress?.();
    navigation.dispatch(CommonActions.goBack());
    // With tracking data the general event is left out here, and the data goes to the wrapped
    // button instead.
    if (!trackingData) {
      log({
        event: AnalyticsEvent.Modal,
        category: "navigation",
        action: AnalyticsAction.Back,
      });
    }
  };

  // What stands before the spread is a default that a caller may replace, such as the label or the
  // image. What follows it is fixed. Off iOS the undefined image leaves the choice to the
  // library's button.
  return (
    <HeaderBackButtonWithTracking
      accessibilityLabel={t("general:back")}
      backImage={
        isIOS ? () => <Icon name="ChevronLeftOutline" size={24} color={tintColor} /> : undefined
      }
      {...props}
      tintColor={tintColor}
      style={[styles.button, style]}
      identityTag="modal_back"
      trackingData={trackingData}
      onPress={goBack}
    />
  );
};

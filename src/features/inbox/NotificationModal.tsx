import { useEffect, useRef } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet } from "react-native";
import { ButtonName } from "@/services/platform/analytics";
import { requestNotificationPermission } from "@/services/platform/permissions";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { uiSlice } from "@/state/ui/uiSlice";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { Container } from "@/ui/components/Container";
import { Icon } from "@/ui/components/Icon";
import { Text } from "@/ui/components/Text";
import { tID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { createFormPageStyles } from "@/ui/forms/createFormPageStyles";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { notificationSlice } from "./notificationSlice";

const ICON_SIZE = 120;

const { setAsked } = notificationSlice.actions;

const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    content: {
      flexGrow: 1,
      alignItems: "center",
      justifyContent: "center",
      gap: spacing.gapXxl,
    },
  });

/** How a passenger closes a screen. A link leads elsewhere by other actions. */
const closingActions = ["GO_BACK", "POP"];

/** Asks whether messages may come. Closing it is an answer, too. */
export const NotificationModal = () => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const pageStyles = useThemeAwareObject(createFormPageStyles);
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const isAsked = useAppSelector(({ notifications }) => notifications.asked);
  const isRefused = useRef(false);

  useEffect(() => {
    if (!isAsked) return;
    const banner = isRefused.current
      ? { message: t("general:notification_permission_blocked"), isFailure: true }
      : { message: t("general:notification_pref_saved") };
    dispatch(uiSlice.actions.queueBannerNotification(banner));
    navigation.goBack();
  }, [isAsked, dispatch, navigation, t]);

  useEffect(() => {
    let isClosed = false;
    const unsubscribe = navigation.addListener("beforeRemove", ({ data: { action } }) => {
      isClosed = closingActions.includes(action.type);
    });
    return () => {
      unsubscribe();
      if (isClosed) dispatch(setAsked(true));
    };
  }, [dispatch, navigation]);

  const enable = async () => {
    isRefused.current = !(await requestNotificationPermission());
    dispatch(setAsked(true));
  };

  return (
    <Container style={pageStyles.page}>
      <ScrollView contentContainerStyle={[pageStyles.content, styles.content]}>
        <Icon name="SpeechBubble" size={ICON_SIZE} />
        <Text center>
          {`${t("general:msg_notification2").trim()}. ${t("general:msg_notification2_1")}`}
        </Text>
        <Text {...textLooks.heading}>{t("general:msg_notification2_2")}</Text>
        <ButtonWithClickLogging
          type="primary"
          name={ButtonName.NOTIFICATION_ENABLE}
          label={t("general:enable_notifications")}
          identityTag="enable_notifications"
          onPress={enable}
          testID={tID("notification_modal_button")}
        />
        <Text center>{t("general:msg_notification2_3")}</Text>
      </ScrollView>
    </Container>
  );
};

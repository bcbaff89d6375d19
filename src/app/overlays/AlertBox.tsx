/*
 * Draws the alert held in the UI state as a card over the app, and nothing when there is none or
 * while something is loading. Both buttons dismiss the alert in the store, and that change makes
 * the card go. The link in the message only navigates, so the alert stays until a button is
 * pressed.
 */
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet, View } from "react-native";
import { StackScreen, TabScreen } from "@/navigation/routeNames";
import { ButtonName } from "@/services/platform/analytics";
import { useAppWindow } from "@/services/platform/appWindow";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { uiSlice } from "@/state/ui/uiSlice";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { Card } from "@/ui/components/Card";
import { CoveringWindow } from "@/ui/components/CoveringWindow";
import { Icon } from "@/ui/components/Icon";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import { navigate } from "@/ui/navigation/navigationRef";
import { AlertMessage } from "./AlertMessage";
import { BACKDROP_COLOR } from "./BACKDROP_COLOR";

const { spacing } = Tokens;

/**
 * The card fills a narrow window but stops at 480: in a window 1000 wide it stays 480 wide, and
 * alignItems keeps it in the middle.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: BACKDROP_COLOR },
  content: { alignItems: "center", paddingHorizontal: spacing.gapL, paddingBottom: spacing.gapXxl },
  card: { width: "100%", maxWidth: 480, gap: spacing.gapL },
  header: { flexDirection: "row", alignItems: "center", gap: spacing.gapS },
  title: { flex: 1 },
  buttons: { gap: spacing.gapS },
});

/** The back button doesn't close it. */
const stay = () => {};

/**
 * With initial: false the first screen of the tab's stack lies beneath the contact page, so going
 * back leads there.
 */
const openContactPage = () =>
  navigate(TabScreen.MORE, { screen: StackScreen.ContactUs, initial: false });

/** Shows the alert card. It waits for the loading overlay, which belongs above it. */
export const AlertBox = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { height } = useAppWindow();
  // Selecting undefined hides the alert without removing it: it stays in the store and is drawn as
  // soon as the loading overlay has gone.
  const alert = useAppSelector(({ ui }) => (ui.loadingPopUp.visible ? undefined : ui.alert));
  // Has to stay below the hooks, which must run in the same order on each render, with or without
  // an alert.
  if (!alert) return null;

  const { title, message, icon = "Warning", linkedText, navigateTo } = alert;
  const dismiss = () => dispatch(uiSlice.actions.dismissAlert());
  // navigateTo was read during this render, so it is still known after dismiss has cleared the
  // alert from the store.
  const confirm = () => {
    dismiss();
    if (navigateTo) navigate(navigateTo);
  };

  // The card begins a quarter of the way down, at 200 in a window 800 high, and a long message
  // scrolls. Without navigateTo there is no Cancel, since OK would then do just the same.
  return (
    <CoveringWindow label={title} onBack={stay}>
      <ScrollView
        alwaysBounceVertical={false}
        style={styles.backdrop}
        contentContainerStyle={[styles.content, { paddingTop: height / 4 }]}
      >
        <Card style={styles.card}>
          <View style={styles.header}>
            <Icon name={icon} />
            <Text role="heading" {...textLooks.title} style={styles.title}>
              {title}
            </Text>
          </View>
          <AlertMessage message={message} linkedText={linkedText} onLinkPress={openContactPage} />
          <View style={styles.buttons}>
            <ButtonWithClickLogging
              type="primary"
              label={t("ok")}
              name={ButtonName.ALERT_OK}
              identityTag="ok"
              onPress={confirm}
            />
            {navigateTo && (
              <ButtonWithClickLogging
                label={t("cancel")}
                name={ButtonName.ALERT_CANCEL}
                identityTag="cancel"
                onPress={dismiss}
              />
            )}
          </View>
        </Card>
      </ScrollView>
    </CoveringWindow>
  );
};

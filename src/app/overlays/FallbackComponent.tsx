/*
 * Draws the page that stands in for the app after a failure: a heading, a text and a button that
 * starts a mail. A press is logged first, if tracking is allowed, and then the mail address is
 * opened.
 */
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet } from "react-native";
import { FEEDBACK_EMAIL } from "@/common/constants";
import { isEnvStaging } from "@/config/environments";
import { ButtonName, LogEvent, logAnalyticsEvent } from "@/services/platform/analytics";
import { openAddress } from "@/services/platform/links";
import { store } from "@/state/store";
import { Button } from "@/ui/components/Button";
import { Text } from "@/ui/components/Text";
import { QMA_SUN, Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";

/**
 * With flexGrow short content fills the page and is centred, while content taller than the screen
 * can grow and scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: QMA_SUN },
  content: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: Tokens.spacing.gapXxl,
    padding: Tokens.spacing.gapXxl,
  },
});

const logClick = (label: string) => {
  // Asks the store directly, as a hook would need the provider above it. A refusal skips only the
  // logging; the mail still opens.
  if (!store.getState().system.allowTracking) return;
  logAnalyticsEvent(LogEvent.USER_CLICKS_BUTTON, { label, id: ButtonName.SEND_ERROR_MAIL });
};

/** Works without any provider, as one of them may be what has failed. */
export const FallbackComponent = ({ error }: { error: unknown }) => {
  const { t } = useTranslation();
  const label = t("send_email");

  const sendMail = () => {
    logClick(label);
    void openAddress(`mailto:${FEEDBACK_EMAIL}`);
  };

  // Anything can be thrown in JavaScript, so on staging a value that isn't an Error is put into
  // the text as it is.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Text center role="heading" {...textLooks.pageTitle}>
        {t("err_error_generic_header")}
      </Text>
      <Text center>
        {isEnvStaging()
          ? `Error: ${error instanceof Error ? error.message : error}`
          : t("err_error_generic_body")}
      </Text>
      <Button type="primary" label={label} identityTag="send_email" onPress={sendMail} />
    </ScrollView>
  );
};

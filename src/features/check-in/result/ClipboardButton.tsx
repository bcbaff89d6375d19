/*
 * Shows a text in a frame with an icon that copies it. A press goes through the clipboard service
 * and ends either in a banner queued in the store or in a logged error with a notice. The text can
 * also be selected by hand.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { copyText } from "@/services/platform/clipboard";
import { logError } from "@/services/platform/logging";
import { useAppDispatch } from "@/state/hooks";
import { uiSlice } from "@/state/ui/uiSlice";
import { getAccessibilityLabelAndHint } from "@/ui/components/accessibility";
import { Icon } from "@/ui/components/Icon";
import { showToastOrAlert } from "@/ui/components/notices";
import { Text } from "@/ui/components/Text";
import { usePressOnce } from "@/ui/components/usePressOnce";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    padding: Tokens.spacing.gapL,
    borderWidth: 1,
    borderColor: Tokens.border.neutral,
    borderRadius: Tokens.spacing.radiusS,
  },
  text: { flexShrink: 1 },
});

export const ClipboardButton = ({ text }: { text: string }) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();

  // The guard against repeated presses wraps the whole action, so a quick second tap doesn't queue
  // a second banner.
  const copy = usePressOnce(async () => {
    try {
      // Has to be awaited: otherwise the banner would claim success before the copy is done, and a
      // rejection would slip past the catch below.
      await copyText(text);
      dispatch(uiSlice.actions.queueBannerNotification({ message: t("general:copied") }));
    } catch (error) {
      logError({ functionName: "ClipboardButton>copy", error });
      showToastOrAlert({ message: t("errorMessages:something_went_wrong_body_default") });
    }
  });

  return (
    <View style={styles.row}>
      <Text {...textLooks.strong} selectable style={styles.text}>
        {text}
      </Text>
      <Icon
        name="CopyOutline"
        onPress={copy}
        accessibilityRole="button"
        {...getAccessibilityLabelAndHint("copyReference", { reference: text }, t)}
      />
    </View>
  );
};

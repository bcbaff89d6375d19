/*
 * Shows a centred alert with a heading, a default text and one button, and hands each press of
 * that button to the caller through onTryAgain; it holds no state of its own.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { Button } from "../Button";
import { Text } from "../Text";

/**
 * flexGrow stretches the box over the spare height of its parent; without it there would be
 * nothing for justifyContent to centre in.
 */
const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    box: { flexGrow: 1, justifyContent: "center", gap: spacing.gapL, padding: spacing.gapXxl },
  });

export const DrawingFailure = ({ onTryAgain }: { onTryAgain: () => void }) => {
  const { t } = useTranslation();

  return (
    <View role="alert" style={useThemeAwareObject(createStyles).box}>
      <Text center {...textLooks.heading}>
        {t("errorMessages:something_went_wrong_title")}
      </Text>
      <Text center>{t("errorMessages:something_went_wrong_body_default")}</Text>
      <Button type="secondary" label={t("errorMessages:try_again")} onPress={onTryAgain} />
    </View>
  );
};

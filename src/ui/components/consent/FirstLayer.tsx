/*
 * Shows the introduction to the consent question with three ways on: refuse everything, accept
 * everything, or choose by service. The first two build a full list of consents and hand it to the
 * caller, while the third only asks the caller to show the other layer. Nothing is stored here.
 */
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet, View } from "react-native";
import { answerAll, type BannerSettings, type ServiceConsent } from "@/services/platform/consent";
import { tID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import { Button } from "../Button";
import { Icon } from "../Icon";
import { Text } from "../Text";
import { createLayerStyles } from "./createLayerStyles";

interface FirstLayerProps {
  settings: BannerSettings;
  /**
   * Gets the finished answer; the layer doesn't close itself.
   */
  onAnswer: (consents: ServiceConsent[]) => void;
  onChoose: () => void;
}

/**
 * Equal shares of the row keep both answers the same width, however long their labels are in a
 * language.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: Tokens.spacing.gapM },
  half: { flex: 1 },
});

/** Both answers look alike, so that neither is nudged at. */
export const FirstLayer = ({ settings, onAnswer, onChoose }: FirstLayerProps) => {
  const { t } = useTranslation("consent");
  // Colours and fonts come from the settings, not from the theme directly, so both layers look the
  // same.
  const layerStyles = createLayerStyles(settings);

  // The buttons lie outside the scrolling part, so they stay in reach when large type makes the
  // text longer than the screen.
  return (
    <>
      <ScrollView contentContainerStyle={layerStyles.content}>
        <Icon name="YourSafety" size={40} color={settings.generalStyleSettings.textColorHex} />
        <Text role="heading" {...textLooks.pageTitle} style={layerStyles.heading}>
          {t("title")}
        </Text>
        <Text style={layerStyles.text}>{t("introduction")}</Text>
        <Text style={layerStyles.text}>{t("change_later")}</Text>
      </ScrollView>
      <View style={layerStyles.buttons}>
        <View style={styles.row}>
          <Button
            type="primary"
            label={t("refuse")}
            style={styles.half}
            onPress={() => onAnswer(answerAll(false))}
            testID={tID("consent_refuse")}
          />
          <Button
            type="primary"
            label={t("accept")}
            style={styles.half}
            onPress={() => onAnswer(answerAll(true))}
            testID={tID("consent_accept")}
          />
        </View>
        <Button
          type="ghost"
          label={t("choose")}
          tintColor={settings.generalStyleSettings.linkColorHex}
          onPress={onChoose}
          testID={tID("consent_choose")}
        />
      </View>
    </>
  );
};

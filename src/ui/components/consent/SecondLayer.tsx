/*
 * Lets the user decide on analytics and crash reports one by one. The switches work on a draft in
 * local state that starts from the present consents. Saving turns the draft into a list and hands
 * it to the caller; closing hands over nothing, and the draft goes when the layer is unmounted.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet, View } from "react-native";
import {
  type BannerSettings,
  ConsentTemplate,
  hasConsent,
  type ServiceConsent,
} from "@/services/platform/consent";
import { tID } from "@/ui/design-system/testIdentifiers";
import { textLooks } from "@/ui/design-system/typography";
import { Button } from "../Button";
import { Icon } from "../Icon";
import { Separator } from "../Separator";
import { Text } from "../Text";
import { createLayerStyles } from "./createLayerStyles";
import { ServiceChoice } from "./ServiceChoice";

interface SecondLayerProps {
  settings: BannerSettings;
  /**
   * Only the starting position of the switches; later changes to it don't touch the draft.
   */
  consents: ServiceConsent[];
  onAnswer: (consents: ServiceConsent[]) => void;
  /**
   * Leaves without an answer. It is reached from here only if the settings show the close button.
   */
  onClose: () => void;
}

const { ANALYTICS, CRASH_REPORTS } = ConsentTemplate;

const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  // Long words mustn't push the button off the screen.
  heading: { flexShrink: 1, minWidth: 0 },
});

export const SecondLayer = ({ settings, consents, onAnswer, onClose }: SecondLayerProps) => {
  const { t } = useTranslation("consent");
  const layerStyles = createLayerStyles(settings);
  // Keyed by template, so that one state object holds both switches and can be listed as it is
  // when saving.
  const [choice, setChoice] = useState({
    [ANALYTICS]: hasConsent(consents, ANALYTICS),
    [CRASH_REPORTS]: hasConsent(consents, CRASH_REPORTS),
  });

  // The text key does double duty: "analytics" names the service and "analytics_description"
  // explains it. Changing one switch copies the draft, so the other keeps its value.
  const renderChoice = (templateId: ConsentTemplate, text: "analytics" | "crash_reports") => (
    <ServiceChoice
      name={t(text)}
      description={t(`${text}_description`)}
      settings={settings}
      value={choice[templateId]}
      onValueChange={(status) => setChoice({ ...choice, [templateId]: status })}
    />
  );

  // Answers for both services, also for a switch that wasn't touched: analytics on and crash
  // reports off give two entries, with status true and false.
  const save = () =>
    onAnswer(Object.entries(choice).map(([templateId, status]) => ({ templateId, status })));

  return (
    <>
      <ScrollView contentContainerStyle={layerStyles.content}>
        <View style={styles.head}>
          <Text role="heading" {...textLooks.heading} style={[layerStyles.heading, styles.heading]}>
            {t("general:consent")}
          </Text>
          {settings.secondLayerStyleSettings.showCloseButton && (
            <Icon
              name="XCrossOutline"
              color={settings.generalStyleSettings.textColorHex}
              onPress={onClose}
              accessibilityRole="button"
              accessibilityLabel={t("general:close")}
            />
          )}
        </View>
        {renderChoice(ANALYTICS, "analytics")}
        <Separator />
        {renderChoice(CRASH_REPORTS, "crash_reports")}
      </ScrollView>
      <View style={layerStyles.buttons}>
        <Button
          type="primary"
          label={t("general:save")}
          onPress={save}
          testID={tID("consent_save")}
        />
      </View>
    </>
  );
};

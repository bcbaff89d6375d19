import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet } from "react-native";
import { getTextLanguage, SimplifiedLanguageCodes } from "@/i18n/languages";
import { useGetCurrentLanguage } from "@/i18n/useGetCurrentLanguage";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { QMA_WARM_GREY } from "@/ui/design-system/tokens";
import { FontFamily, textLooks } from "@/ui/design-system/typography";

const createStyles = ({ spacing, safeAreaInsets }: StyleContext) =>
  StyleSheet.create({
    content: { paddingHorizontal: 15, paddingBottom: spacing.gapL + safeAreaInsets.bottom },
    body: {
      marginTop: spacing.gapS,
      fontFamily: FontFamily.Bold,
      fontSize: 16,
      lineHeight: 22,
      color: QMA_WARM_GREY,
    },
  });

/** One text for each block of the explanation. The English one has a paragraph more, in the third. */
const groupParagraphs = (text: string, isEnglish: boolean): string[] => {
  const paragraphs = text.split("\n\n");
  if (isEnglish && paragraphs.length > 3) {
    paragraphs.splice(2, 2, paragraphs.slice(2, 4).join("\n"));
  }
  return paragraphs;
};

export const WhatIsApisScreen = () => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const isEnglish = getTextLanguage(useGetCurrentLanguage()) === SimplifiedLanguageCodes.en;
  const [first, second, third, fourth, fifth, sixth] = groupParagraphs(
    t("general:apis_info_msg2"),
    isEnglish,
  );

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Spacer />
      <Text {...textLooks.heading}>{first}</Text>
      <Text style={styles.body}>{second}</Text>
      <Spacer />
      <Text {...textLooks.heading}>{third}</Text>
      <Text {...textLooks.heading}>{fourth}</Text>
      <Spacer />
      <Text {...textLooks.heading}>{fifth}</Text>
      <Text {...textLooks.heading}>{sixth}</Text>
    </ScrollView>
  );
};

/*
 * Draws a centred row of outlined badges for the flags that are set on a pass: two as translated
 * texts and TSA PreCheck as a picture. The badges share one frame, and the row wraps if they do
 * not fit side by side.
 */
import { Image } from "expo-image";
import type { PropsWithChildren } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import type { PassData } from "../BoardingPassStorePassenger";
import { CardText } from "./CardText";
import { cardPictures } from "./cardPictures";
import { getCardTestID } from "./getCardTestID";

/**
 * The picture's width follows from its height: 17 × 41 / 12 is about 58.
 */
const createStyles = ({ colors: { canvas }, spacing }: StyleContext) =>
  StyleSheet.create({
    row: {
      flexDirection: "row",
      flexWrap: "wrap",
      justifyContent: "center",
      gap: spacing.gapS,
      marginTop: spacing.gapXxl,
    },
    badge: {
      justifyContent: "center",
      borderWidth: 2,
      borderColor: canvas.primary,
      borderRadius: spacing.radiusS,
      paddingHorizontal: spacing.gapS,
      paddingVertical: spacing.gapXs,
    },
    picture: { height: 17, aspectRatio: 41 / 12 },
  });

/**
 * The frame alone, for text and picture alike; `TextBadge` adds the text style on top.
 */
const Badge = ({ children }: PropsWithChildren) => (
  <View style={useThemeAwareObject(createStyles).badge}>{children}</View>
);

const TextBadge = ({ children }: PropsWithChildren) => (
  <Badge>
    <CardText
      categoryIOS={TextCategoryIOS.FootnoteBold}
      categoryAndroid={TextCategoryAndroid.LabelMedium}
    >
      {children}
    </CardText>
  </Badge>
);

/** What sets a passenger apart at the gate. */
export const SpecialFlags = ({ passData }: { passData: PassData }) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { adcOk, prio, tsaPreFlag } = passData;
  // Without this the empty row would still add its top margin to the card. It stands below the
  // hooks, which have to run in the same order on each render.
  if (!adcOk && !prio && !tsaPreFlag) return null;

  // `Boolean` matters here: a bare "" or 0 before `&&` would itself become a child of the view,
  // and React Native accepts text only inside a text component.
  return (
    <View style={styles.row}>
      {Boolean(adcOk) && <TextBadge>{t("general:adc_ok")}</TextBadge>}
      {Boolean(prio) && <TextBadge>{t("general:priority")}</TextBadge>}
      {Boolean(tsaPreFlag) && (
        <Badge>
          <Image
            source={cardPictures.tsaPreCheck}
            contentFit="contain"
            accessible
            accessibilityLabel="TSA PreCheck"
            testID={getCardTestID("image", "tsaImage")}
            style={styles.picture}
          />
        </Badge>
      )}
    </View>
  );
};

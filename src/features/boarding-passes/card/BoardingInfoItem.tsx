/*
 * Draws one labelled value of the card, a small caption above a stronger line, or an empty box
 * that still takes up its style's space.
 */
import { useTranslation } from "react-i18next";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { textLooks } from "@/ui/design-system/typography";
import { CardText } from "./CardText";

interface BoardingInfoItemProps {
  /** A cell without a label only keeps its place. */
  label?: string;
  /**
   * Null, undefined and an empty string all show the "not available" text.
   */
  value?: string | null;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({ cell: { gap: 2 } });

export const BoardingInfoItem = ({ label, value, style }: BoardingInfoItemProps) => {
  const { t } = useTranslation();

  return (
    <View style={[styles.cell, style]}>
      {Boolean(label) && (
        <>
          <CardText {...textLooks.caption}>{label}</CardText>
          <CardText {...textLooks.strongDetail}>
            {value || t("general:number_not_available")}
          </CardText>
        </>
      )}
    </View>
  );
};

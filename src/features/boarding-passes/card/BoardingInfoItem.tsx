import { useTranslation } from "react-i18next";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { CardText } from "./CardText";

interface BoardingInfoItemProps {
  /** A cell without a label only keeps its place. */
  label?: string;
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
          <CardText
            categoryIOS={TextCategoryIOS.Caption1Regular}
            categoryAndroid={TextCategoryAndroid.BodySmall}
          >
            {label}
          </CardText>
          <CardText
            categoryIOS={TextCategoryIOS.SubheadlineBold}
            categoryAndroid={TextCategoryAndroid.TitleSmall}
          >
            {value || t("general:number_not_available")}
          </CardText>
        </>
      )}
    </View>
  );
};

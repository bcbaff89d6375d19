import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Text } from "@/ui/components/Text";
import { TextCategoryAndroid, TextCategoryIOS, textLooks } from "@/ui/design-system/typography";

export interface PaxDocumentEntry {
  label: string;
  value: string;
  bold?: boolean;
}

const styles = StyleSheet.create({ item: { flex: 1 } });

/** One field of a document: what it is called, and what it says. */
export const PaxDocumentItem = ({
  label,
  value,
  bold = false,
  style,
}: PaxDocumentEntry & { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.item, style]}>
    <Text {...textLooks.caption} status="secondary" spacing="gapXxs" numberOfLines={1}>
      {label}
    </Text>
    <Text
      categoryIOS={bold ? TextCategoryIOS.BodyBold : TextCategoryIOS.BodyRegular}
      categoryAndroid={bold ? TextCategoryAndroid.TitleMedium : TextCategoryAndroid.BodyLarge}
    >
      {value}
    </Text>
  </View>
);

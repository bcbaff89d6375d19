/*
 * Draws texts as a list, each in a row with a bullet before it. The size, status and centring
 * apply to the texts alone, while the bullet is styled only through `bulletStyle`.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { type SpacingToken, Tokens } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { Text, type TextProps } from "./Text";

interface BulletPointListProps
  extends Pick<TextProps, "center" | "status" | "categoryIOS" | "categoryAndroid"> {
  items: readonly string[];
  bullet?: string;
  bulletStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** The gap between the items; "" for none. */
  spacing?: SpacingToken | "";
}

/**
 * The bullet stays beside the first line of a longer text. Without `flexShrink` such a text could
 * run out of the row instead of wrapping.
 */
const styles = StyleSheet.create({
  item: { flexDirection: "row", alignItems: "flex-start" },
  bullet: { marginRight: 8 },
  text: { flexShrink: 1 },
});

/**
 * The `spacing` token is looked up in the design tokens and becomes the gap between rows; "" skips
 * the lookup and leaves the view without a style. An empty `items` gives an empty view, not null.
 */
export const BulletPointList = ({
  items,
  bullet = "●",
  bulletStyle,
  textStyle,
  spacing = "gapXs",
  center = false,
  status = "regular",
  categoryIOS = TextCategoryIOS.Headline,
  categoryAndroid = TextCategoryAndroid.TitleMedium,
}: BulletPointListProps) => (
  <View style={spacing && { gap: Tokens.spacing[spacing] }}>
    {items.map((item, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat, and an item has no other identity than its place
      <View key={index} style={styles.item}>
        <Text style={[styles.bullet, bulletStyle]}>{bullet}</Text>
        <Text
          style={[styles.text, textStyle]}
          center={center}
          status={status}
          categoryIOS={categoryIOS}
          categoryAndroid={categoryAndroid}
        >
          {item}
        </Text>
      </View>
    ))}
  </View>
);

/*
 * Draws one way of adding a document as a row: an icon, then a title with an optional tag, and a
 * description below. It can't be pressed; the buttons are the screen's own.
 */
import { StyleSheet, View } from "react-native";
import { Icon, type IconProps } from "@/ui/components/Icon";
import { Text } from "@/ui/components/Text";
import { Primitives, Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";

interface EntryMethodProps {
  /**
   * Taken from the icon's own props, so a name it doesn't know fails to compile.
   */
  icon: IconProps["name"];
  title: string;
  description: string;
  /** Stands out beside the title. */
  tag?: string;
}

const { gapL, gapS, gapXs, gapXxs, radiusS } = Tokens.spacing;

/**
 * The texts take the width the icon leaves, so a long description wraps beside it. The title's row
 * may wrap as well, which moves the tag below a long title instead of squeezing it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: gapL },
  icon: {
    alignSelf: "flex-start",
    padding: gapS,
    borderRadius: radiusS,
    backgroundColor: Primitives.color.brand.brand62,
  },
  texts: { flex: 1, gap: gapXs },
  title: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: gapS },
  tag: {
    paddingHorizontal: gapS,
    paddingVertical: gapXxs,
    borderWidth: 2,
    borderRadius: radiusS,
    borderColor: Tokens.border.positiveStrong,
    backgroundColor: Tokens.background.positive,
  },
});

/** One of the ways to add a document. */
export const EntryMethod = ({ icon, title, description, tag }: EntryMethodProps) => (
  <View style={styles.row}>
    <View aria-hidden style={styles.icon}>
      <Icon name={icon} size={24} />
    </View>
    <View style={styles.texts}>
      <View style={styles.title}>
        <Text {...textLooks.strong}>{title}</Text>
        {tag && (
          <View style={styles.tag}>
            <Text {...textLooks.caption}>{tag}</Text>
          </View>
        )}
      </View>
      <Text status="secondary">{description}</Text>
    </View>
  </View>
);

/*
 * Lays out an icon and, beside it, a column with the title's row and the children under it. What
 * the layout does not use itself, onPress and aria-expanded, goes on to the Card. The title is a
 * header only without onPress, since the card is otherwise a button that holds it.
 */
import type { PropsWithChildren, ReactElement } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Card, type CardProps } from "@/ui/components/Card";
import { type AnyIconName, Icon } from "@/ui/components/Icon";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";

/**
 * Set aria-expanded only on a card that opens something; undefined leaves the state out.
 */
interface ExtraItemContainerProps extends Pick<CardProps, "aria-expanded"> {
  icon: AnyIconName;
  title: string;
  /** Stands at the end of the title's row. */
  titleDecorator?: ReactElement;
  /** Makes the whole card a button. */
  onPress?: () => void;
  /**
   * Comes after the card's own style, so it can override the vertical margin.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * The column takes the width that the icon leaves, and the title's text does the same in its row,
 * which pushes the decorator to the end.
 */
const styles = StyleSheet.create({
  card: { marginVertical: 6 },
  row: { flexDirection: "row", gap: Tokens.spacing.gapL },
  column: { flex: 1 },
  title: { flexDirection: "row", alignItems: "center", gap: Tokens.spacing.gapS },
  titleText: { flex: 1 },
});

/** The card of one group of extras. */
export const ExtraItemContainer = ({
  icon,
  title,
  titleDecorator,
  style,
  children,
  ...cardProps
}: PropsWithChildren<ExtraItemContainerProps>) => (
  <Card {...cardProps} style={[styles.card, style]}>
    <View style={styles.row}>
      <Icon name={icon} size={35} />
      <View style={styles.column}>
        <View style={styles.title}>
          <Text
            accessibilityRole={cardProps.onPress ? undefined : "header"}
            {...textLooks.heading}
            style={styles.titleText}
          >
            {title}
          </Text>
          {titleDecorator}
        </View>
        <Spacer size="gapS" />
        {children}
      </View>
    </View>
  </Card>
);

/*
 * Lays out one step as a scroll view: an optional block with picture, title and subtitle stands
 * first, and the children follow in the same scrolled content. The block is left out when both
 * title and header are missing. Styles from the caller come after the built-in ones and so win
 * over them.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import { StickyBottomAwareScrollView } from "../StickyBottomAwareScrollView";

export interface StepPageProps {
  title?: string;
  onTitlePress?: () => void;
  titleTestID?: string;
  /**
   * Shown only together with a title or a header: with a subtitle alone the whole block is left
   * out.
   */
  subtitle?: string;
  subtitleTestID?: string;
  /** Stands above the title, such as a drawing. */
  header?: ReactNode;
  /**
   * Drawn below the block, inside the same side padding.
   */
  children?: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /**
   * Applies to the whole block of picture, title and subtitle, not to `header` alone.
   */
  headerStyle?: StyleProp<ViewStyle>;
  isBottomBorderVisibilityDynamic?: boolean;
}

const { gapL, gapXxl } = Tokens.spacing;

const styles = StyleSheet.create({
  container: { flex: 1 },
  content: { paddingTop: gapL, paddingHorizontal: gapL },
  header: { gap: gapL, marginBottom: gapXxl },
  picture: { alignItems: "center" },
});

/** The body of a step: what it is about, and below that its content. */
export const StepPage = ({
  title,
  onTitlePress,
  titleTestID,
  subtitle,
  subtitleTestID,
  header,
  children,
  contentContainerStyle,
  style,
  headerStyle,
  isBottomBorderVisibilityDynamic = true,
}: StepPageProps) => (
  <StickyBottomAwareScrollView
    isBottomBorderVisibilityDynamic={isBottomBorderVisibilityDynamic}
    style={[styles.container, style]}
    contentContainerStyle={[styles.content, contentContainerStyle]}
  >
    {(title || header) && (
      <View style={[styles.header, headerStyle]}>
        {header && <View style={styles.picture}>{header}</View>}
        {title && (
          <Text
            {...textLooks.title}
            accessibilityRole="header"
            onPress={onTitlePress}
            testID={titleTestID}
          >
            {title}
          </Text>
        )}
        {subtitle && (
          <Text {...textLooks.body} status="secondary" testID={subtitleTestID}>
            {subtitle}
          </Text>
        )}
      </View>
    )}
    {children}
  </StickyBottomAwareScrollView>
);

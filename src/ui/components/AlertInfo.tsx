/*
 * Lays out a full-height message: a picture or the like on top, then title and subtitle, then
 * whatever children the caller passes, such as buttons. The column takes the free room of its
 * parent and centres its content. The title is announced as a header, and its ref lets a screen
 * move the focus there.
 */
import type { ComponentRef, PropsWithChildren, ReactNode, Ref } from "react";
import {
  type Text as PlatformText,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { ElementID, generateTestID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { Text } from "./Text";

interface AlertInfoProps {
  /** Usually a drawing. */
  top: ReactNode;
  title: string;
  /**
   * An empty one is left out just like a missing one, so no gap remains for it.
   */
  subtitle?: string;
  /**
   * Applies to the title and the subtitle alike.
   */
  centerText?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Becomes part of the title's test id only; the subtitle's id is the same in every context.
   */
  testIDContext?: string;
  /** For moving the screen reader's focus to the title. */
  titleRef?: Ref<ComponentRef<typeof PlatformText>>;
}

const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    column: { flex: 1, alignItems: "center", justifyContent: "center", gap: spacing.gapXxl },
    texts: { alignItems: "center", gap: spacing.gapL },
  });

export const AlertInfo = ({
  top,
  title,
  subtitle,
  centerText,
  style,
  testIDContext,
  titleRef,
  children,
}: PropsWithChildren<AlertInfoProps>) => {
  const styles = useThemeAwareObject(createStyles);

  return (
    <View style={[styles.column, style]}>
      {top}
      <View style={styles.texts}>
        <Text
          ref={titleRef}
          center={centerText}
          accessibilityRole="header"
          {...textLooks.title}
          testID={generateTestID([testIDContext, "alert_info", ElementID.headline])}
        >
          {title}
        </Text>
        {subtitle ? (
          <Text
            center={centerText}
            status="secondary"
            {...textLooks.body}
            testID={generateTestID(["alert_info", ElementID.subline])}
          >
            {subtitle}
          </Text>
        ) : null}
      </View>
      {children}
    </View>
  );
};

import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Text } from "@/ui/components/Text";
import { ElementID, generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { StickyBottomAwareScrollView } from "@/ui/navigation/StickyBottomAwareScrollView";

interface OnlineCheckInModalContainerProps {
  title?: string;
  /** Stands above the title, such as a drawing. */
  header?: ReactNode;
  children?: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  isBottomBorderVisibilityDynamic?: boolean;
  testID?: string;
}

const { gapL, gapXxl } = Tokens.spacing;

const styles = StyleSheet.create({
  container: { flex: 1 },
  content: { paddingTop: gapL, paddingHorizontal: gapL },
  header: { gap: gapL, marginBottom: gapXxl },
  picture: { alignItems: "center" },
});

/** The body of every check-in step. */
export const OnlineCheckInModalContainer = ({
  title,
  header,
  children,
  contentContainerStyle,
  style,
  headerStyle,
  isBottomBorderVisibilityDynamic = true,
  testID,
}: OnlineCheckInModalContainerProps) => (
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
            categoryIOS={TextCategoryIOS.Title3}
            categoryAndroid={TextCategoryAndroid.TitleLarge}
            accessibilityRole="header"
            testID={generateTestID([testID, ElementID.headline])}
          >
            {title}
          </Text>
        )}
      </View>
    )}
    {children}
  </StickyBottomAwareScrollView>
);

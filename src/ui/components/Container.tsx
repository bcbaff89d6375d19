import type { PropsWithChildren } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";

interface ContainerProps {
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const createContainerStyles = ({ colors, spacing }: StyleContext) =>
  StyleSheet.create({
    container: { flex: 1, padding: spacing.gapXxl, backgroundColor: colors.background.primary },
  });

export const Container = ({ children, style, testID }: PropsWithChildren<ContainerProps>) => {
  const styles = useThemeAwareObject(createContainerStyles);

  return (
    <View style={[styles.container, style]} testID={testID}>
      {children}
    </View>
  );
};

/*
 * Wraps content and lays a translucent veil with a spinner over it while loading.
 */
import { ActivityIndicator, StyleSheet, View, type ViewProps } from "react-native";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { useTheme } from "@/ui/design-system/theme";

const styles = StyleSheet.create({
  veil: {
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(255, 255, 255, 0.8)",
  },
});

/**
 * The children stay mounted under the veil and keep their state. The veil is rendered after them,
 * so it lies on top and catches their touches. The remaining props go to the outer view, whose
 * testID also gives the spinner its own.
 */
export const LoadingOverlay = ({
  loading,
  children,
  ...props
}: ViewProps & { loading: boolean }) => {
  const { theme } = useTheme();

  return (
    <View aria-busy={loading} {...props}>
      {children}
      {loading && (
        <View style={[StyleSheet.absoluteFill, styles.veil]}>
          <ActivityIndicator
            size="large"
            color={theme.colors.content.primary}
            testID={props.testID && generateTestID([props.testID, "spinner"])}
          />
        </View>
      )}
    </View>
  );
};

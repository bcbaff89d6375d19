import { StyleSheet, View } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { Dot } from "./Dot";

interface PaginationProps {
  length?: number;
  activeIndex: number;
  onPress: (index: number) => void;
}

const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    row: {
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "center",
      gap: spacing.gapXl,
    },
  });

/** A row of dots that shows and sets the current one of several items. */
export const Pagination = ({ length = 0, activeIndex, onPress }: PaginationProps) => {
  const styles = useThemeAwareObject(createStyles);
  if (length <= 1) return null;

  return (
    <View
      accessibilityRole="toolbar"
      accessibilityValue={{ min: 0, max: length - 1, now: activeIndex }}
      style={styles.row}
    >
      {Array.from({ length }, (_, index) => (
        <Dot
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          key={`pagination_${index}`}
          index={index}
          total={length}
          isActive={index === activeIndex}
          onPress={() => onPress(index)}
        />
      ))}
    </View>
  );
};

import type { BottomSheetBackgroundProps } from "@gorhom/bottom-sheet";
import { StyleSheet, View } from "react-native";
import { Primitives } from "@/ui/design-system/tokens";

const styles = StyleSheet.create({
  sheet: {
    pointerEvents: "none",
    borderRadius: 15,
    backgroundColor: Primitives.color.neutral.white,
  },
});

/** The library's own one is read aloud as a slider. */
export const SheetBackground = ({ style }: Pick<BottomSheetBackgroundProps, "style">) => (
  <View style={[styles.sheet, style]} />
);

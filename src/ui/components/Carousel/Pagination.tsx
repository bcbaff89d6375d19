import { View } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { Dot } from "./Dot";
import { createCarouselLook, type PaginationLook } from "./PaginationLook";

export interface PaginationProps {
  length?: number;
  activeIndex: number;
  onPress: (index: number) => void;
  /** Defined outside the component, as all style factories. */
  createLook?: (context: StyleContext) => PaginationLook;
}

/** A row of dots that shows and sets the current one of several items. */
export const Pagination = ({
  length = 0,
  activeIndex,
  onPress,
  createLook = createCarouselLook,
}: PaginationProps) => {
  const look = useThemeAwareObject(createLook);
  if (length <= 1) return null;

  return (
    <View
      accessibilityRole="toolbar"
      accessibilityValue={{ min: 0, max: length - 1, now: activeIndex }}
      style={look.row}
    >
      {Array.from({ length }, (_, index) => (
        <Dot
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          key={`pagination_${index}`}
          look={look}
          index={index}
          total={length}
          isActive={index === activeIndex}
          onPress={() => onPress(index)}
        />
      ))}
    </View>
  );
};

import type { TFunction } from "i18next";
import type { PropsWithChildren } from "react";
import { useTranslation } from "react-i18next";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { isBrowser } from "@/services/platform/platform";
import { conceal, getAccessibilityLabelAndHint } from "../accessibility";

interface CarouselItemProps {
  index: number;
  total: number;
  isActive: boolean;
  width: number;
  style?: StyleProp<ViewStyle>;
}

/** Browsers read a tab as one text, without the controls inside it. */
const getRole = ({ index, total, isActive }: CarouselItemProps, t: TFunction) =>
  isBrowser
    ? {
        role: "group" as const,
        "aria-label": getAccessibilityLabelAndHint("pagination", { index: index + 1, total }, t)
          .accessibilityLabel,
      }
    : { accessibilityRole: "tab" as const, accessibilityState: { selected: isActive } };

const snapping = (isBrowser ? { scrollSnapAlign: "start" } : {}) as ViewStyle;

/** The neighbours of the active item show at the sides, but only the active one is there to be read. */
export const CarouselItem = (props: PropsWithChildren<CarouselItemProps>) => {
  const { t } = useTranslation();

  return (
    <View
      {...getRole(props, t)}
      {...conceal(!props.isActive)}
      style={[snapping, { width: props.width }, props.style]}
    >
      {props.children}
    </View>
  );
};

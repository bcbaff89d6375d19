/*
 * Picks the drawing for a tab and its state, and works out size and colour before handing them to
 * the drawing as separate properties for the svg and its paths. Callers may leave out everything
 * but the tab.
 */
import type { ComponentType } from "react";
import { type ColorValue, type StyleProp, View, type ViewStyle } from "react-native";
import type { SvgProps } from "react-native-svg";
import { useTheme } from "@/ui/design-system/theme";
import {
  BookIcon,
  BookIconSelected,
  HomeIcon,
  HomeIconSelected,
  InboxIcon,
  InboxIconSelected,
  MoreIcon,
  MoreIconSelected,
  type TabIconProps,
  TravelIcon,
  TravelIconSelected,
} from "@/ui/illustrations/tabIcons";
import { TabScreen } from "./routeNames";

const DEFAULT_SIZE = 24;

/**
 * Being a Record over TabScreen, the table doesn't compile until a new tab has both of its
 * drawings.
 */
const drawings: Record<TabScreen, Record<"plain" | "selected", ComponentType<TabIconProps>>> = {
  [TabScreen.HOME]: { plain: HomeIcon, selected: HomeIconSelected },
  [TabScreen.TRAVEL]: { plain: TravelIcon, selected: TravelIconSelected },
  [TabScreen.BOOK]: { plain: BookIcon, selected: BookIconSelected },
  [TabScreen.INBOX]: { plain: InboxIcon, selected: InboxIconSelected },
  [TabScreen.MORE]: { plain: MoreIcon, selected: MoreIconSelected },
};

/**
 * The three omitted properties are declared again below with types of their own, and are taken out
 * before the rest is passed to the svg.
 */
interface TabBarIconsProps extends Omit<SvgProps, "color" | "fill" | "style"> {
  screen: TabScreen;
  selected?: boolean;
  color?: ColorValue;
  fill?: ColorValue;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

export const TabBarIcons = ({
  screen,
  selected,
  color,
  fill,
  size,
  width,
  height,
  style,
  ...svgProps
}: TabBarIconsProps) => {
  const { theme } = useTheme();
  const Drawing = drawings[screen][selected ? "selected" : "plain"];

  // A given size beats width and height, which fall back separately: a width of 30 alone gives 30
  // by 24. The remaining properties are spread last, so a caller can replace the viewBox.
  return (
    <View style={style}>
      <Drawing
        svgProps={{
          width: size ?? width ?? DEFAULT_SIZE,
          height: size ?? height ?? DEFAULT_SIZE,
          viewBox: "0 0 24 24",
          fill: "none",
          ...svgProps,
        }}
        pathProps={{
          fill: fill ?? color ?? theme.colors.content.primary,
          fillRule: "evenodd",
          clipRule: "evenodd",
        }}
      />
    </View>
  );
};

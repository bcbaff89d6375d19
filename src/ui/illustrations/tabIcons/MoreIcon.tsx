/*
 * Draws three dots of radius 1.75, centred at x 5, 12 and 19. The fill is set on the group and the
 * dots inherit it.
 */
import { G, Path, Svg } from "react-native-svg";
import type { TabIconProps } from "./TabIconProps";

export const MoreIcon = ({ svgProps, pathProps: { fill } }: TabIconProps) => (
  <Svg aria-hidden {...svgProps}>
    <G fill={fill}>
      <Path d="M3.25 12a1.75 1.75 0 1 0 3.5 0a1.75 1.75 0 1 0 -3.5 0z" />
      <Path d="M10.25 12a1.75 1.75 0 1 0 3.5 0a1.75 1.75 0 1 0 -3.5 0z" />
      <Path d="M17.25 12a1.75 1.75 0 1 0 3.5 0a1.75 1.75 0 1 0 -3.5 0z" />
    </G>
  </Svg>
);

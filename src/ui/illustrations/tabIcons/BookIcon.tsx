/*
 * Takes only the fill from pathProps and uses it twice: to fill the bar at the bottom and to
 * stroke the shape above it.
 */
import { Path, Svg } from "react-native-svg";
import type { TabIconProps } from "./TabIconProps";

export const BookIcon = ({ svgProps, pathProps: { fill } }: TabIconProps) => (
  <Svg aria-hidden {...svgProps}>
    <Path d="M3 20h18a1 1 0 0 1 0 2h-18a1 1 0 0 1 0-2z" fill={fill} />
    <Path
      d="M14.4 9.38l4.2-1.12a1.74 1.74 0 1 1 0.9 3.36l-12.61 3.38-3.87-4.37 2.52-0.67 2.13 1.23 2.52-0.68-3.25-5.43 2.52-0.68 4.94 4.98z"
      stroke={fill}
      strokeWidth={2}
      strokeMiterlimit={10}
    />
  </Svg>
);

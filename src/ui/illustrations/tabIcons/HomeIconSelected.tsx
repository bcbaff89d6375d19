/*
 * Draws the house of HomeIcon as a single contour, so it comes out solid whichever fill rule
 * pathProps brings.
 */
import { Path, Svg } from "react-native-svg";
import type { TabIconProps } from "./TabIconProps";

export const HomeIconSelected = ({ svgProps, pathProps }: TabIconProps) => (
  <Svg aria-hidden {...svgProps}>
    <Path
      d="M11.33 3.26l-8 7.2c-.21 .19-.33 .46-.33 .74l0 7.8q0 1.08 .76 1.84 .76 .76 1.84 .76l12.8 0q1.08 0 1.84-.76 .76-.76 .76-1.84l0-7.8c0-.28-.12-.55-.33-.74l-8-7.2c-.38-.34-.96-.34-1.34 0z"
      {...pathProps}
    />
  </Svg>
);

/*
 * Draws a house as an outer and an inner contour in one path. Both run clockwise, so the inside
 * stays empty only with an evenodd fillRule in pathProps.
 */
import { Path, Svg } from "react-native-svg";
import type { TabIconProps } from "./TabIconProps";

export const HomeIcon = ({ svgProps, pathProps }: TabIconProps) => (
  <Svg aria-hidden {...svgProps}>
    <Path
      d="M3.33 10.46l8-7.2c.38-.34 .96-.34 1.34 0l8 7.2c.21 .19 .33 .46 .33 .74l0 7.8q0 1.08-.76 1.84-.76 .76-1.84 .76l-12.8 0q-1.08 0-1.84-.76-.76-.76-.76-1.84l0-7.8c0-.28 .12-.55 .33-.74z m1.67 8.54l0-7.35 7-6.3 7 6.3 0 7.35q0 .25-.18 .42-.18 .18-.42 .18l-12.8 0q-.25 0-.42-.18-.18-.18-.18-.42z"
      {...pathProps}
    />
  </Svg>
);

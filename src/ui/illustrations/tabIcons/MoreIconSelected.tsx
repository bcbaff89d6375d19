/*
 * Draws the dots of MoreIcon around the same centres with a radius of 2.5, all in one path.
 */
import { Path, Svg } from "react-native-svg";
import type { TabIconProps } from "./TabIconProps";

export const MoreIconSelected = ({ svgProps, pathProps }: TabIconProps) => (
  <Svg aria-hidden {...svgProps}>
    <Path
      d="M2.5 12a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0zM9.5 12a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0zM16.5 12a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0z"
      {...pathProps}
    />
  </Svg>
);

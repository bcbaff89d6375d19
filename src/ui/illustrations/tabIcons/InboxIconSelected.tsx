/*
 * Draws a solid envelope as two separate contours, the flap and the body. The gap between them
 * shows the fold, so one colour is enough.
 */
import { Path, Svg } from "react-native-svg";
import type { TabIconProps } from "./TabIconProps";

export const InboxIconSelected = ({ svgProps, pathProps }: TabIconProps) => (
  <Svg aria-hidden {...svgProps}>
    <Path
      d="M5 4l14 0q1.24 0 2.12 .88 .81 .81 .87 1.92c-.15 0-.31 .05-.43 .13l-9.56 6.31-9.56-6.31c-.13-.09-.28-.13-.43-.13q.07-1.11 .87-1.92 .88-.88 2.12-.88z m7.44 10.87l9.56-6.31 0 8.44q0 1.24-.88 2.12-.88 .88-2.12 .88l-14 0q-1.24 0-2.12-.88-.88-.88-.88-2.12l0-8.44 9.56 6.31c.27 .18 .61 .18 .88 0z"
      {...pathProps}
    />
  </Svg>
);

/*
 * Draws an envelope as one path, with the flap and the body cut out of the outer contour. Both run
 * against its direction, so they stay empty under either fill rule.
 */
import { Path, Svg } from "react-native-svg";
import type { TabIconProps } from "./TabIconProps";

export const InboxIcon = ({ svgProps, pathProps }: TabIconProps) => (
  <Svg aria-hidden {...svgProps}>
    <Path
      d="M19 4l-14 0q-1.24 0-2.12 .88-.88 .88-.88 2.12l0 10q0 1.24 .88 2.12 .88 .88 2.12 .88l14 0q1.24 0 2.12-.88 .88-.88 .88-2.12l0-10q0-1.24-.88-2.12-.88-.88-2.12-.88z m-14.71 2.29q.29-.29 .71-.29l14 0q.41 0 .71 .29 .09 .09 .15 .2l-7.86 5.3-7.86-5.3q.06-.1 .15-.2z m8.27 7.54l7.44-5.02 0 8.19q0 .41-.29 .71-.29 .29-.71 .29l-14 0q-.41 0-.71-.29-.29-.29-.29-.71l0-8.19 7.44 5.02c.34 .23 .78 .23 1.12 0z"
      {...pathProps}
    />
  </Svg>
);

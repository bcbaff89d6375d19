import type { PathProps, SvgProps } from "react-native-svg";

/** The tab bar gives size and colour; the drawings lie on a square of 24. */
export interface TabIconProps {
  svgProps: SvgProps;
  pathProps: Pick<PathProps, "fill" | "fillRule" | "clipRule">;
}

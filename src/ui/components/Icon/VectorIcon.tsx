/*
 * Draws an icon from path data, as a filled area, a stroked line or both, in one colour. The view
 * box keeps the grid of the drawings, so `size` scales paths and line width together: at 48 a line
 * is twice as thick as at 24. Width, height, view box and fill stand after the caller's props and
 * win over them.
 */
import type { ColorValue } from "react-native";
import { Path, Svg, type SvgProps } from "react-native-svg";
import {
  VECTOR_GRID,
  VECTOR_LINE_WIDTH,
  type VectorDrawing,
} from "@/ui/design-system/icons/vectorDrawings";
import { drawingAccessibility } from "./drawingAccessibility";

interface VectorIconProps extends SvgProps {
  drawing: VectorDrawing;
  size: number;
  color: ColorValue;
}

export const VectorIcon = ({ drawing, size, color, ...props }: VectorIconProps) => (
  <Svg
    {...drawingAccessibility(props)}
    {...props}
    width={size}
    height={size}
    viewBox={`0 0 ${VECTOR_GRID} ${VECTOR_GRID}`}
    fill="none"
  >
    {drawing.area && <Path d={drawing.area} fill={color} />}
    {drawing.line && (
      <Path
        d={drawing.line}
        stroke={color}
        strokeWidth={VECTOR_LINE_WIDTH}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    )}
  </Svg>
);

/*
 * Draws a dashed line through an SVG as wide as its container. The caller's props are spread after
 * the defaults at both the SVG and the line, so height, colour or dashes can be replaced one by
 * one.
 */
import { memo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Line, type LineProps, Svg, type SvgProps } from "react-native-svg";
import { useTheme } from "@/ui/design-system/theme";

interface DottedSeparatorProps {
  style?: StyleProp<ViewStyle>;
  svgProps?: SvgProps;
  lineProps?: LineProps;
}

const styles = StyleSheet.create({ box: { alignItems: "center", justifyContent: "center" } });

/** Between the header, the body and the footer of a card. */
export const DottedSeparator = memo(({ style, svgProps, lineProps }: DottedSeparatorProps) => {
  const { border } = useTheme().theme.colors;

  return (
    <View aria-hidden style={[styles.box, style]}>
      <Svg width="100%" height={1} {...svgProps}>
        <Line
          x1="0"
          y1="0"
          x2="100%"
          y2="0"
          stroke={border.opaque}
          strokeWidth={2}
          strokeDasharray="2, 2"
          {...lineProps}
        />
      </Svg>
    </View>
  );
});
// The arrow function inside memo has no name of its own, so the component is named here.
DottedSeparator.displayName = "DottedSeparator";

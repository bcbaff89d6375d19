import { Text, type TextProps } from "@/ui/components/Text";
import { useTheme } from "@/ui/design-system/theme";

/** A text on the card's own colour. */
export const CardText = ({ style, ...props }: TextProps) => {
  const { canvas } = useTheme().theme.colors;
  return <Text {...props} style={[{ color: canvas.primary }, style]} />;
};

/*
 * Recolours Separator with the tertiary background; the caller's style comes later in the list and
 * can still replace it.
 */
import { useTheme } from "@/ui/design-system/theme";
import { Separator, type SeparatorProps } from "./Separator";

/** The paler hairline. */
export const ListSeparator = ({ style, ...props }: SeparatorProps) => {
  const { background } = useTheme().theme.colors;
  return <Separator {...props} style={[{ backgroundColor: background.tertiary }, style]} />;
};

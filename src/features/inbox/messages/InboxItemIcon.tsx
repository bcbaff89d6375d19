/*
 * Shows an inbox entry's symbol: a warning sign in the negative colour for urgent messages,
 * otherwise an info sign, in the warning colour for warning messages and the primary one for the
 * rest.
 */
import { Icon } from "@/ui/components/Icon";
import { useTheme } from "@/ui/design-system/theme";
import type { InboxEntry } from "../InboxEntry";

interface InboxItemIconProps {
  type: InboxEntry["type"];
  size?: number;
}

export const InboxItemIcon = ({ type, size }: InboxItemIconProps) => {
  const { content } = useTheme().theme.colors;

  if (type === "urgent-message")
    return <Icon name="Warning" color={content.negative} size={size} />;
  const color = type === "warning-message" ? content.warning : content.primary;
  return <Icon name="Info" color={color} size={size} />;
};

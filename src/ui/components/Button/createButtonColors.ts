/*
 * Turns the theme's colours into a complete table of button colours, by type and then by state. A
 * caller can look up a pair without a fallback, and a new type has to bring both states with it to
 * compile.
 */
import type { StyleContext } from "@/ui/design-system/theme";

export type ButtonType = "primary" | "secondary" | "ghost";

interface ButtonColors {
  box: { backgroundColor: string; borderColor: string };
  /** The colour of the label, the icons and the spinner. */
  label: string;
}

const transparent = "transparent";

export const createButtonColors = ({
  colors: { background, border, content },
}: StyleContext): Record<ButtonType, Record<"enabled" | "disabled", ButtonColors>> => {
  // Shared by both states, so these colours don't show that a ghost button is disabled.
  const ghost = {
    box: { backgroundColor: transparent, borderColor: transparent },
    label: content.primary,
  };
  // A border that shouldn't stand out takes its background's colour instead of being dropped.
  return {
    primary: {
      enabled: {
        box: { backgroundColor: background.inversePrimary, borderColor: border.primary },
        label: content.inversePrimary,
      },
      disabled: {
        box: { backgroundColor: background.tertiary, borderColor: background.tertiary },
        label: content.tertiary,
      },
    },
    secondary: {
      enabled: {
        box: { backgroundColor: background.primary, borderColor: border.primary },
        label: content.primary,
      },
      disabled: {
        box: { backgroundColor: transparent, borderColor: border.tertiary },
        label: content.tertiary,
      },
    },
    ghost: { enabled: ghost, disabled: ghost },
  };
};

/*
 * Takes the toolbar's colour from the fixed palette, and that of the controls and the secondary
 * toolbar from the theme.
 */
import type { InAppBrowserOptions } from "@/services/platform/inAppBrowser";
import type { Theme } from "@/ui/design-system/theme";
import { Primitives } from "@/ui/design-system/tokens";

export const createDefaultInAppBrowserColors = ({
  colors: { content },
}: Theme): InAppBrowserOptions => ({
  toolbarColor: Primitives.color.neutral.grey1,
  controlsColor: content.primary,
  secondaryToolbarColor: content.primary,
});

import type { ViewProps } from "react-native";
import { isBrowser } from "@/services/platform/platform";

/**
 * Properties of a view whose content is drawn, or at least laid out, but not there for the user:
 * neither read aloud nor reached with the keyboard.
 */
export const conceal = (isConcealed: boolean): ViewProps => ({
  "aria-hidden": isConcealed,
  ...(isBrowser && { inert: isConcealed }),
});

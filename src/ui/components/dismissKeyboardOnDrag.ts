import { Keyboard, type ScrollViewProps } from "react-native";
import { isBrowser } from "@/services/platform/platform";

/**
 * For lists below a search field. In browsers "on-drag" means every scrolling, also the one to other
 * results, which would take the field's focus from those who type.
 */
export const dismissKeyboardOnDrag: ScrollViewProps = isBrowser
  ? { onTouchMove: Keyboard.dismiss }
  : { keyboardDismissMode: "on-drag" };

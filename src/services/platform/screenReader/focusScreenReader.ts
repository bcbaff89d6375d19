/*
 * Moves the screen reader to an element by sending it a focus event.
 */
import { AccessibilityInfo, type HostInstance } from "react-native";

export const focusScreenReader = (element: HostInstance): void =>
  AccessibilityInfo.sendAccessibilityEvent(element, "focus");

/*
 * Asks the system whether a screen reader is on, and moves its focus to an element.
 */
import { AccessibilityInfo, type HostInstance } from "react-native";

export const isScreenReaderEnabled = (): Promise<boolean> =>
  AccessibilityInfo.isScreenReaderEnabled();

export const focusScreenReader = (element: HostInstance): void =>
  AccessibilityInfo.sendAccessibilityEvent(element, "focus");

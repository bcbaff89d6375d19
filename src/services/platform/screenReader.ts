import { AccessibilityInfo, type HostInstance } from "react-native";

export const isScreenReaderEnabled = (): Promise<boolean> =>
  AccessibilityInfo.isScreenReaderEnabled();

/** React Native's text fields drop the property `importantForAccessibility` on Android. */
export const hideFieldFromScreenReader = (field: HostInstance | null): void =>
  field?.setNativeProps({ importantForAccessibility: "no" });

export const focusScreenReader = (element: HostInstance): void =>
  AccessibilityInfo.sendAccessibilityEvent(element, "focus");

import type { AccessibilityProps } from "react-native";
import { isBrowser } from "@/services/platform/platform";

const decorative: AccessibilityProps = {
  accessible: false,
  importantForAccessibility: "no",
  ...(isBrowser && { "aria-hidden": true }),
};

/** A drawing with a label is read aloud as a picture; one without says nothing. */
export const drawingAccessibility = ({ accessibilityLabel }: AccessibilityProps) =>
  accessibilityLabel ? { accessible: true, role: "img" as const } : decorative;

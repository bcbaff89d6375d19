/*
 * Returns a ref to attach to an element and a stable function that moves the screen reader there,
 * or does nothing while nothing is attached.
 */
import { useCallback, useRef } from "react";
import type { HostInstance } from "react-native";
import { focusScreenReader } from "@/services/platform/screenReader";

export const useAccessibilityFocus = () => {
  const accessibilityRef = useRef<HostInstance>(null);
  const setAccessibilityFocus = useCallback(async () => {
    if (accessibilityRef.current) focusScreenReader(accessibilityRef.current);
  }, []);

  return { accessibilityRef, setAccessibilityFocus };
};

export { conceal } from "./conceal";
export { getAccessibilityLabelAndHint } from "./getAccessibilityLabelAndHint";
export { useAccessibilityFocus } from "./useAccessibilityFocus";
export { useIsReducedMotionEnabled } from "./useIsReducedMotionEnabled";

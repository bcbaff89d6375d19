export { conceal } from "./conceal";
export { getAccessibilityInputLabel } from "./getAccessibilityInputLabel";
export { getAccessibilityLabelAndHint } from "./getAccessibilityLabelAndHint";
export { useAccessibilityFocus } from "./useAccessibilityFocus";
export { useIsReducedMotionEnabled } from "./useIsReducedMotionEnabled";

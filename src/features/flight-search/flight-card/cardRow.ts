import { FEATURE, getFeatureToggle } from "@/config/featureToggles";

/** Texts at the left of a card, and at the right what can be pressed. */
export const cardRow = {
  flexDirection: "row",
  justifyContent: "space-between",
  alignItems: getFeatureToggle(FEATURE.dynamicButtonHeight) ? "center" : "stretch",
} as const;

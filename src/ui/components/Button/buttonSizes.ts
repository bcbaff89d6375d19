/*
 * Gives the measures that set the three button sizes apart: least height, icon size, paddings,
 * touch margin and text looks. `BUTTON_HEIGHT` is chosen once, when the module loads, so a toggle
 * that changes later has no effect on it until the module is loaded anew.
 */
import { FEATURE, getFeatureToggle } from "@/config/featureToggles";
import { Tokens } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS, textLooks } from "@/ui/design-system/typography";

export type ButtonSize = "regular" | "small" | "xs";

export const BORDER_WIDTH = 2;

const { gapXs, gapS, gapM, gapL, gapXl } = Tokens.spacing;

/** Larger text and long labels make a button grow from here. */
const smallestHeights: Record<ButtonSize, number | undefined> = { regular: 48, small: 37, xs: 28 };
const heightsOfContent: typeof smallestHeights = {
  regular: undefined,
  small: undefined,
  xs: undefined,
};

/**
 * With the toggle on, each size yields undefined, so no least height comes from here.
 */
export const BUTTON_HEIGHT = getFeatureToggle(FEATURE.dynamicButtonHeight)
  ? heightsOfContent
  : smallestHeights;

/**
 * Every padding is a spacing token less the border's width, so border and padding together add up
 * to the token.
 */
export const buttonSizes = {
  regular: {
    iconSize: 24,
    paddingHorizontal: gapXl - BORDER_WIDTH,
    paddingVertical: gapM - BORDER_WIDTH,
    hitSlop: undefined,
    bold: textLooks.strong,
    regular: textLooks.body,
  },
  small: {
    iconSize: 20,
    paddingHorizontal: gapL - BORDER_WIDTH,
    paddingVertical: gapS - BORDER_WIDTH,
    hitSlop: { top: gapXs, bottom: gapXs, left: gapL, right: gapL },
    bold: {
      categoryIOS: TextCategoryIOS.SubheadlineBold,
      categoryAndroid: TextCategoryAndroid.LabelLarge,
    },
    regular: textLooks.detail,
  },
  xs: {
    iconSize: 20,
    paddingHorizontal: gapS - BORDER_WIDTH,
    paddingVertical: gapXs - BORDER_WIDTH,
    hitSlop: { top: gapS, bottom: gapS, left: gapL, right: gapL },
    bold: {
      categoryIOS: TextCategoryIOS.SubheadlineBold,
      categoryAndroid: TextCategoryAndroid.LabelLarge,
    },
    regular: textLooks.note,
  },
};

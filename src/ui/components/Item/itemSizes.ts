/*
 * Ties each row size to its text looks, which ItemTexts spreads into Text, and its icon sizes.
 */
import { textLooks } from "@/ui/design-system/typography";

export const itemSizes = {
  large: {
    label: textLooks.strong,
    description: textLooks.detail,
    leftIcon: 24,
    rightIcon: 24,
  },
  small: {
    label: textLooks.body,
    description: textLooks.caption,
    leftIcon: 20,
    rightIcon: 16,
  },
};

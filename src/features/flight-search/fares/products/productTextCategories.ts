/*
 * Fixes the text looks that product rows share with their icon.
 */
import { textLooks } from "@/ui/design-system/typography";

export const productTextCategory = textLooks.callout;

export const productDetailTextCategory = textLooks.detail;

/*
 * Defines the text categories for Android and the style of each. Components name a category, and
 * its value is the key into the table of styles: `BodySmall` is "body-small", which finds the
 * style of that key.
 */
import type { TextStyle } from "react-native";
import { categoryStyle } from "./categoryStyle";

export const TextCategoryAndroid = {
  HeadlineLarge: "headline-large",
  HeadlineMedium: "headline-medium",
  HeadlineSmall: "headline-small",
  TitleLarge: "title-large",
  TitleMedium: "title-medium",
  TitleSmall: "title-small",
  BodyLarge: "body-large",
  BodyMedium: "body-medium",
  BodyRegular: "body-regular",
  BodySmall: "body-small",
  LabelLarge: "label-large",
  LabelMedium: "label-medium",
  LabelSmall: "label-small",
} as const;

/**
 * The union of the values, under the same name as the object, so one import serves as both value
 * and type.
 */
export type TextCategoryAndroid = (typeof TextCategoryAndroid)[keyof typeof TextCategoryAndroid];

/**
 * `satisfies` demands a style for each category and refuses unknown keys, while the table keeps
 * its own exact type. A new category therefore needs an entry here before the code compiles.
 */
export const TextCategoryStyleAndroid = {
  "headline-large": categoryStyle("Heavy", 32),
  "headline-medium": categoryStyle("Bold", 28),
  "headline-small": categoryStyle("Bold", 24),
  "title-large": categoryStyle("Bold", 22),
  "title-medium": categoryStyle("Bold", 16, 0.15),
  "title-small": categoryStyle("Bold", 14, 0.1),
  "body-large": categoryStyle("Regular", 16, 0.15),
  "body-medium": categoryStyle("Regular", 14, 0.25, 1.3),
  "body-regular": categoryStyle("Regular", 13, 0.25, 1.3),
  "body-small": categoryStyle("Regular", 12, 0.4, 1.3),
  "label-large": categoryStyle("Bold", 14, 0.1, 1.3),
  "label-medium": categoryStyle("Bold", 12, 0.5, 1.3),
  "label-small": categoryStyle("Bold", 11, 0.5, 1.3),
} satisfies Record<TextCategoryAndroid, TextStyle>;

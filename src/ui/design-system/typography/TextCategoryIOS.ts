/*
 * The iOS counterpart of the Android categories, built the same way: names, a type of their
 * values, and a table of styles with those values as keys. The sets differ, and a shared key
 * needn't look the same: "body-regular" is given 17 here and 13 on Android.
 */
import type { TextStyle } from "react-native";
import { categoryStyle } from "./categoryStyle";

export const TextCategoryIOS = {
  LargeTitle: "large-title",
  Title1: "title1",
  Title2: "title2",
  Title3: "title3",
  Headline: "headline",
  BodyRegular: "body-regular",
  BodyBold: "body-bold",
  CalloutRegular: "callout-regular",
  CalloutBold: "callout-bold",
  SubheadlineRegular: "subheadline-regular",
  SubheadlineBold: "subheadline-bold",
  FootnoteRegular: "footnote-regular",
  FootnoteBold: "footnote-bold",
  Caption1Regular: "caption1-regular",
  Caption1Bold: "caption1-bold",
  Caption1Uppercase: "caption1-uppercase",
  Caption2Regular: "caption2-regular",
  Caption2Bold: "caption2-bold",
} as const;

/**
 * Type and object share a name, so `TextCategoryIOS.Title1` and a parameter of type
 * `TextCategoryIOS` need only one import.
 */
export type TextCategoryIOS = (typeof TextCategoryIOS)[keyof typeof TextCategoryIOS];

/**
 * Each category must have its style, or `satisfies` reports it. "caption1-uppercase" is
 * "caption1-regular" plus a transform: the capitals come from the style, and the text passed in
 * stays as written.
 */
export const TextCategoryStyleIOS = {
  "large-title": categoryStyle("Heavy", 34),
  title1: categoryStyle("Bold", 28),
  title2: categoryStyle("Bold", 22),
  title3: categoryStyle("Bold", 20),
  headline: categoryStyle("Bold", 17),
  "body-regular": categoryStyle("Regular", 17, 0.12),
  "body-bold": categoryStyle("Bold", 17, 0.12),
  "callout-regular": categoryStyle("Regular", 16, 0.12),
  "callout-bold": categoryStyle("Bold", 16, 0.12),
  "subheadline-regular": categoryStyle("Regular", 15),
  "subheadline-bold": categoryStyle("Bold", 15),
  "footnote-regular": categoryStyle("Regular", 13, 0.12),
  "footnote-bold": categoryStyle("Bold", 13, 0.12),
  "caption1-regular": categoryStyle("Regular", 12, 0.12),
  "caption1-bold": categoryStyle("Bold", 12, 0.12),
  "caption1-uppercase": { ...categoryStyle("Regular", 12, 0.12), textTransform: "uppercase" },
  "caption2-regular": categoryStyle("Regular", 11, 0.12),
  "caption2-bold": categoryStyle("Bold", 11, 0.12),
} satisfies Record<TextCategoryIOS, TextStyle>;

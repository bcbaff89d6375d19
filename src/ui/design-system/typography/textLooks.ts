/*
 * Names texts by their role and gives each role one category per platform, ready to be spread into
 * a text. Roles may share a category on one platform and differ on the other: heading and strong
 * are both TitleMedium on Android only.
 */
import { TextCategoryAndroid } from "./TextCategoryAndroid";
import { TextCategoryIOS } from "./TextCategoryIOS";

/**
 * Takes the names of categories, so one that its platform's table lacks fails to compile.
 */
const pair = (
  categoryIOS: keyof typeof TextCategoryIOS,
  categoryAndroid: keyof typeof TextCategoryAndroid,
) => ({
  categoryIOS: TextCategoryIOS[categoryIOS],
  categoryAndroid: TextCategoryAndroid[categoryAndroid],
});

/** What a text is, with each platform's category for it: `<Text {...textLooks.heading}>`. */
export const textLooks = {
  largeTitle: pair("LargeTitle", "HeadlineLarge"),
  pageTitle: pair("Title2", "HeadlineSmall"),
  title: pair("Title3", "TitleLarge"),
  heading: pair("Headline", "TitleMedium"),
  strong: pair("BodyBold", "TitleMedium"),
  body: pair("BodyRegular", "BodyLarge"),
  callout: pair("CalloutRegular", "BodyLarge"),
  strongDetail: pair("SubheadlineBold", "TitleSmall"),
  detail: pair("SubheadlineRegular", "BodyMedium"),
  note: pair("FootnoteRegular", "BodySmall"),
  caption: pair("Caption1Regular", "BodySmall"),
};

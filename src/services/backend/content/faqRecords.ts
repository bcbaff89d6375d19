/*
 * Describes questions and answers grouped by category and, below that, by subcategory. Both levels
 * hold the same kind of item.
 */
import { z } from "zod";

import { listOf, text } from "./optionalValues";

export const Skarvo_Cms_Features_Blocks_Faq_FaqItemModel = z.looseObject({
  articleId: text,
  question: text,
  answer: text,
  summary: text,
  category: text,
  categoryId: text,
  subCategory: text,
  subCategoryId: text,
});

export const Skarvo_Cms_Features_Blocks_Faq_FaqSubcategoryGrouping = z.looseObject({
  headline: text,
  copyText: text,
  items: listOf(Skarvo_Cms_Features_Blocks_Faq_FaqItemModel),
});

/**
 * Items can sit directly in the category as well as in its subcategories, so collecting all
 * questions means reading both lists.
 */
export const Skarvo_Cms_Features_Blocks_Faq_FaqCategoryGrouping = z.looseObject({
  headline: text,
  copyText: text,
  items: listOf(Skarvo_Cms_Features_Blocks_Faq_FaqItemModel),
  subcategories: listOf(Skarvo_Cms_Features_Blocks_Faq_FaqSubcategoryGrouping),
});

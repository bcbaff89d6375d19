import type { TFunction } from "i18next";
import { isKeyOfObject } from "@/common/objects";
import { ProductCategory } from "../../vacancies/productCategories";

/** Products of a category that the app doesn't know stand together without a heading. */
export const getCategoryTitle = (t: TFunction, category = "") =>
  isKeyOfObject(ProductCategory, category) ? t(`flightProducts:${category}`) : undefined;

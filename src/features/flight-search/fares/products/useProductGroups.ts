import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import { useRemoteConfigVersion } from "@/config/useRemoteConfigVersion";
import type { FlightProductDetail } from "@/services/backend/flight-search/records";
import { categorizeProductDetails } from "../../vacancies/productCategories";
import { getProductValueString } from "./productTexts";

/** A fare's products by category, without those that have no name. */
export const useProductGroups = (products: FlightProductDetail[]) => {
  const { language } = useTranslation().i18n;
  const configVersion = useRemoteConfigVersion();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the names depend on language and configuration
  return useMemo(
    () => categorizeProductDetails(products.filter(getProductValueString)),
    [products, language, configVersion],
  );
};

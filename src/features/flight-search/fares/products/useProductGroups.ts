import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import { useRemoteConfigVersion } from "@/config/useRemoteConfigVersion";
import type { FlightProductDetail } from "@/services/backend/flight-search/records";
import { categorizeProductDetails } from "../../vacancies/productCategories";
import { getProductValueString } from "./productTexts";

/** A fare's products by category, without those that the table of names lacks. */
export const useProductGroups = (products: FlightProductDetail[]) => {
  const { language } = useTranslation().i18n;
  const configVersion = useRemoteConfigVersion();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the names depend on language and configuration
  return useMemo(
    () =>
      categorizeProductDetails(
        products.filter((product) => getProductValueString(product) !== undefined),
      ),
    [products, language, configVersion],
  );
};

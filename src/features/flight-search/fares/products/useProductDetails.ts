import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import { useRemoteConfigVersion } from "@/config/useRemoteConfigVersion";
import type { FlightProductDetail } from "@/services/backend/flight-search/records";
import { useCurrencies } from "@/services/backend/queries/useCurrencies";
import {
  getProductDetailString,
  getProductDetails,
  getProductSummaryString,
  getProductValueString,
  isEjournalProduct,
} from "./productTexts";

/** A product's name, its second line and its text on a fare's card. */
export const useProductDetails = (product: FlightProductDetail) => {
  const { t, i18n } = useTranslation();
  const configVersion = useRemoteConfigVersion();
  const currencies = useCurrencies();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the name depends on language and configuration
  const productValueString = useMemo(
    () => getProductValueString(product),
    [product, i18n.language, configVersion],
  );
  return useMemo(() => {
    const { key: productKey, availability, amount, currencyId } = product;
    const isEjournal = isEjournalProduct(product);
    const productDetailProps = getProductDetails({ product, isEjournal });
    return {
      productValueString,
      productDetailString: getProductDetailString({ productDetailProps, isEjournal, t }),
      productSummary: getProductSummaryString({
        productKey,
        productDetailProps,
        productValueString,
        availability,
        amount,
        currencyId,
        currencies,
        t,
      }),
    };
  }, [product, productValueString, currencies, t]);
};

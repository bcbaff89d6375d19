/*
 * Gathers the texts of one product for a component and keeps them until something they depend on
 * changes. The name is looked up first, in a memo of its own, because getProductValueString reads
 * language and configuration from outside React; the other texts are then built around it.
 */
import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import { useRemoteConfigVersion } from "@/config/useRemoteConfigVersion";
import { useFormatPrice } from "@/i18n/money/useFormatPrice";
import type { FlightProductDetail } from "@/services/backend/flight-search/records";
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
  // Nothing here uses the number itself; a new version only makes the name be looked up again.
  const configVersion = useRemoteConfigVersion();
  const formatPrice = useFormatPrice();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the name depends on language and configuration
  const productValueString = useMemo(
    () => getProductValueString(product),
    [product, i18n.language, configVersion],
  );
  // A changed configuration reaches this memo through productValueString, so configVersion need
  // not be listed.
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
        formatPrice,
        t,
      }),
    };
  }, [product, productValueString, formatPrice, t]);
};

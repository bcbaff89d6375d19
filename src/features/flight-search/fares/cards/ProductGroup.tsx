/*
 * Renders the products of one category on a fare's card: a title if the category is known, a short
 * view of each product, and a link to more information for the sustainability category. The
 * address behind that link comes from a config value holding JSON text with one entry per
 * language. It is read when the link is pressed and not while rendering, so a changed config
 * applies to the next press.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { isRecord } from "@/common/isRecord";
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { getCurrentLanguage, getSimpleLanguageCode } from "@/i18n/languages";
import type { FlightProductDetail } from "@/services/backend/flight-search/records";
import { logger } from "@/services/platform/logging";
import { openLink } from "@/ui/components/outsideLinks";
import { Text } from "@/ui/components/Text";
import { TextLink } from "@/ui/components/TextLink";
import { ElementID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { ProductCategory } from "../../vacancies/productCategories";
import { FlightProductView } from "../products/FlightProductView";
import { getCategoryTitle } from "./getCategoryTitle";

interface ProductGroupProps {
  /**
   * May be missing or unknown to the app; the products then appear without a title.
   */
  category?: string;
  products: FlightProductDetail[];
  /** Names a part of the fare's card. */
  getPartID: (...parts: (string | undefined)[]) => string | undefined;
}

/**
 * The group's gap already puts gapXs above the link, so its margin adds only the difference and
 * the total distance is gapM.
 */
const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    group: { marginTop: spacing.gapM, gap: spacing.gapXs },
    link: { marginTop: spacing.gapM - spacing.gapXs, alignSelf: "flex-start" },
  });

/**
 * Gives undefined both for text that isn't JSON, such as "{no links", and for JSON that isn't a
 * record, such as a bare number. The values stay unknown because just the outer shape has been
 * checked.
 */
const readAddresses = (text: string): Record<string, unknown> | undefined => {
  try {
    const addresses: unknown = JSON.parse(text);
    return isRecord(addresses) ? addresses : undefined;
  } catch {
    return undefined;
  }
};

/** Asks before it opens the airline's page about fares that pay for the climate. */
const openGreenFareLink = async () => {
  const addresses = readAddresses(getConfigValue(ConfigValues.GREEN_TARIFF_LINKS));
  // An unreadable config value is logged and the press has no further effect; the returned value
  // serves only to leave early.
  if (!addresses) return logger.error("Could not parse green fare links");
  // A language without an entry yields undefined, so the type check below both narrows the value
  // and lets the press end quietly.
  const url = addresses[getSimpleLanguageCode(getCurrentLanguage())];
  if (typeof url === "string") await openLink({ url });
};

/** What a fare offers of one kind, on its card. */
export const ProductGroup = ({ category, products, getPartID }: ProductGroupProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Undefined for a category without a translation, so the heading is left out and no raw key
  // appears on the card.
  const title = getCategoryTitle(t, category);

  return (
    <View style={styles.group} testID={getPartID(category)}>
      {title && (
        <Text
          categoryIOS={TextCategoryIOS.FootnoteRegular}
          categoryAndroid={TextCategoryAndroid.BodyMedium}
          status="secondary"
          testID={getPartID(category, ElementID.subline)}
        >
          {title}
        </Text>
      )}
      {products.map((product) => (
        <FlightProductView
          key={product.key}
          isSummary
          product={product}
          testID={getPartID(ElementID.category, category, product.key)}
        />
      ))}
      {category === ProductCategory.SUSTAINABILITY && (
        <TextLink
          label={t("general:msg_moreinfo")}
          onPress={openGreenFareLink}
          style={styles.link}
          identityTag="msg_moreinfo"
        />
      )}
    </View>
  );
};

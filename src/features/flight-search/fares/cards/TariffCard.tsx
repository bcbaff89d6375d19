/*
 * Lays out one fare as a card: name and details link at the top, the short product list in groups,
 * then the price with either the select button or the reason why it is missing. The card keeps no
 * state about the choice; it reports a press through onSelect, and the parent answers with
 * isSelecting. The full product list goes to a bottom sheet that is rendered along with the card
 * and opened through a ref.
 */
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { FlightVacancy } from "@/services/backend/flight-offer/vacancyRecords";
import type { PaxTypeId } from "@/services/backend/master-data/enumerations";
import { AnalyticsParam } from "@/services/platform/analytics";
import type { BottomSheetHandle } from "@/ui/components/BottomSheet";
import { Button } from "@/ui/components/Button";
import { Text } from "@/ui/components/Text";
import { TextLink } from "@/ui/components/TextLink";
import { ElementID, generateTestID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { cardRow } from "../../flight-card/cardRow";
import { FlightCardFrame } from "../../flight-card/FlightCardFrame";
import { PriceFooter } from "../../flight-card/PriceFooter";
import { useLogTap } from "../../useLogTap";
import { passengerGroups } from "../../vacancies/passengerFares";
import { useTariffAndCompartmentTranslation } from "../../vacancies/useTariffAndCompartmentTranslation";
import type { FareProducts } from "../fareRules";
import { useProductGroups } from "../products/useProductGroups";
import { ProductGroup } from "./ProductGroup";
import { TariffCardDetails } from "./TariffCardDetails";

interface TariffCardProps {
  /**
   * The summary fills the card itself and the full list fills the details sheet.
   */
  productDetails: FareProducts;
  /** The fare of an adult. */
  vacancy: Pick<FlightVacancy, "compartmentId" | "tariffId" | "price" | "currencyId">;
  /** Who of those that travel can't buy it. */
  excludedTypes: PaxTypeId[];
  onSelect: () => unknown;
  /**
   * Set while the parent is still handling the press on this card; the button then shows that it
   * is loading.
   */
  isSelecting?: boolean;
  testID: string;
}

const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    header: { ...cardRow, gap: spacing.gapM },
    name: { flex: 1 },
  });

/** A fare of the chosen flight: what it includes, its price, and the button that chooses it. */
export const TariffCard = ({
  productDetails: { summary, full },
  vacancy: { compartmentId, tariffId, price, currencyId },
  excludedTypes,
  onSelect,
  isSelecting,
  testID,
}: TariffCardProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The name for the heading follows the app's language, while getTariffName is kept for the
  // English name sent to analytics.
  const { tariffName, getTariffName } = useTariffAndCompartmentTranslation(tariffId);
  const logTap = useLogTap();
  // Stays null until the sheet is mounted, hence the optional call in openDetails.
  const details = useRef<BottomSheetHandle>(null);
  const groups = useProductGroups(summary);
  // A fare must be available to everybody who travels. If a child is among them and the fare has
  // no child price, excludedTypes holds CHILD, the button is left out and the footer names the
  // children.
  const canSelect = excludedTypes.length === 0;
  // Cabin and tariff are part of each id, because the same tariff can exist in several cabins.
  // Without arguments the id stands for the whole card. Undefined parts are accepted since a
  // product group may lack a category.
  const getPartID = (...parts: (string | undefined)[]) =>
    generateTestID([testID, compartmentId, tariffId, ...parts]);

  // The card's own callback isn't involved: looking at the details neither stores anything nor
  // chooses the fare.
  const openDetails = () => {
    logTap("details_button", {
      [AnalyticsParam.TariffType]: getTariffName(tariffId, { lng: "en" }),
    });
    details.current?.present();
  };

  // Obstacle and button both depend on canSelect, so the footer shows exactly one of them. The
  // excluded types are translated through their passenger group and joined with commas, so several
  // can be named in one sentence.
  return (
    <FlightCardFrame
      testID={getPartID()}
      footerChildren={
        <PriceFooter
          price={price}
          currencyId={currencyId}
          obstacle={
            canSelect
              ? undefined
              : t("general:fare_not_sold_to", {
                  passengers: excludedTypes
                    .map((type) => t(`general:passenger_${passengerGroups[type]}`))
                    .join(", "),
                })
          }
          testIDs={{
            footer: getPartID(ElementID.footer),
            price: getPartID("footer_price"),
            hint: getPartID("footer_price_info"),
          }}
        >
          {canSelect && (
            <Button
              size="small"
              label={t("general:select_tariff")}
              isLoading={isSelecting}
              onPress={onSelect}
              identityTag="select_tariff"
              testID={getPartID(ElementID.cta)}
            />
          )}
        </PriceFooter>
      }
    >
      <View style={styles.header}>
        <Text
          role="heading"
          {...textLooks.heading}
          style={styles.name}
          testID={getPartID(ElementID.headline)}
        >
          {tariffName}
        </Text>
        <TextLink
          label={t("general:tariff_details")}
          icon="ArrowFilledSmallBottom"
          onPress={openDetails}
          identityTag="tariff_details"
          testID={getPartID("details")}
        />
      </View>
      {groups.map(({ title, data, index }) => (
        <ProductGroup key={index} category={title} products={data} getPartID={getPartID} />
      ))}
      <TariffCardDetails
        ref={details}
        productDetails={full}
        compartmentId={compartmentId}
        tariffId={tariffId}
        testID="tariff_details_widget"
      />
    </FlightCardFrame>
  );
};

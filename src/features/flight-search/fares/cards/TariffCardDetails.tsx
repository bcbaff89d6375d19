/*
 * Shows the full product list of a fare in a bottom sheet, grouped by category under a headline
 * with cabin and fare name. useProductGroups turns the flat list into sections with title and
 * data, which the section list takes as they are. The sheet doesn't open by itself: the owner of
 * the ref presents it.
 */
import { BottomSheetSectionList } from "@gorhom/bottom-sheet";
import type { Ref } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { FlightProductDetail } from "@/services/backend/flight-search/records";
import { type BottomSheetHandle, BottomSheetWithChildren } from "@/ui/components/BottomSheet";
import { Separator } from "@/ui/components/Separator";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { ElementID, generateTestID, tID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { useTariffAndCompartmentTranslation } from "../../vacancies/useTariffAndCompartmentTranslation";
import { FlightProductView } from "../products/FlightProductView";
import { useProductGroups } from "../products/useProductGroups";
import { getCategoryTitle } from "./getCategoryTitle";

interface TariffCardDetailsProps {
  /**
   * Taken as an ordinary prop and passed on to the sheet, which gives the owner the handle with
   * present.
   */
  ref: Ref<BottomSheetHandle>;
  productDetails: FlightProductDetail[];
  compartmentId: string;
  tariffId: string;
  /**
   * The prefix for the ids of the list, its headline, its section headers and its products.
   */
  testID: string;
}

/**
 * The bottom inset is added to the padding so that the last product can be scrolled clear of the
 * screen's edge. Section headers need an opaque background because they can stick to the top while
 * products scroll beneath them.
 */
const createStyles = ({
  colors: { background },
  spacing: { gapL, gapM, gapXl },
  safeAreaInsets: { bottom },
}: StyleContext) =>
  StyleSheet.create({
    content: { paddingHorizontal: gapL, paddingTop: gapXl, paddingBottom: gapXl + bottom },
    headline: { paddingBottom: gapXl },
    sectionHeader: { backgroundColor: background.primary, paddingBottom: gapM },
  });

/**
 * Both spacers are defined outside the component to keep their identity; created during render,
 * they would be new component types each time and would be mounted afresh.
 */
const ItemSpacer = () => <Spacer size="gapS" />;
/**
 * A section list renders this above the first and below the last item of a section. Only the lower
 * one has a leadingItem, so the large gap follows the products and doesn't separate a heading from
 * its first product.
 */
const SectionSpacer = ({ leadingItem }: { leadingItem?: FlightProductDetail }) =>
  leadingItem ? <Spacer size="gapXl" /> : null;

/** The sheet with everything that a fare includes, offers or lacks. */
export const TariffCardDetails = ({
  ref,
  productDetails,
  compartmentId,
  tariffId,
  testID,
}: TariffCardDetailsProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const names = useTariffAndCompartmentTranslation(tariffId, compartmentId);
  // Grouped from the full list, so the sheet can have sections and products that the card lacks.
  const sections = useProductGroups(productDetails);

  return (
    <BottomSheetWithChildren ref={ref}>
      <BottomSheetSectionList
        testID={tID(testID)}
        sections={sections}
        keyExtractor={({ key }: FlightProductDetail) => key}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          <Text
            role="heading"
            {...textLooks.title}
            style={styles.headline}
            testID={generateTestID([testID, ElementID.headline])}
          >
            {names.compartmentName} {names.tariffName}
          </Text>
        }
        renderSectionHeader={({ section: { title } }) => {
          // A category that the app doesn't know has no heading. Its header is then null, without
          // separator or spacing, while its products are still listed.
          const heading = getCategoryTitle(t, title);
          return heading ? (
            <View style={styles.sectionHeader} testID={generateTestID([testID, title])}>
              <Text role="heading" aria-level={3} {...textLooks.heading}>
                {heading}
              </Text>
              <Spacer size="gapXs" />
              <Separator />
            </View>
          ) : null;
        }}
        renderItem={({ item, section: { title } }) => (
          <FlightProductView product={item} testID={generateTestID([testID, title, item.key])} />
        )}
        ItemSeparatorComponent={ItemSpacer}
        SectionSeparatorComponent={SectionSpacer}
      />
    </BottomSheetWithChildren>
  );
};
// Gives the component a fixed name in React's messages and tools, even where a build shortens
// function names.
TariffCardDetails.displayName = "TariffCardDetails";

/*
 * Draws the airports handed to it as a scrolling list under a heading, with placeholders while
 * they load and a banner when a search finds none. It neither filters nor sorts: the order of the
 * array is the order on the screen. A tap gives the airport back through onSelect, and a new
 * search text sends the list back to its top.
 */
import { useEffect, useRef } from "react";
import { useTranslation } from "react-i18next";
import { type FlatList, StyleSheet, View } from "react-native";
import type { Airport } from "@/services/backend/master-data/records";
import { Banner } from "@/ui/components/Banner";
import { dismissKeyboardOnDrag } from "@/ui/components/dismissKeyboardOnDrag";
import { Item } from "@/ui/components/Item";
import { List } from "@/ui/components/List";
import { MarkupTranslatedText } from "@/ui/components/MarkupTranslatedText";
import { removeMarkup } from "@/ui/components/removeMarkup";
import { Separator } from "@/ui/components/Separator";
import { Text } from "@/ui/components/Text";
import { ElementID, generateTestID, TestIDContext } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { airportToDisplay } from "../airports/airportRules";
import { SearchResultItemSkeleton } from "./SearchResultItemSkeleton";

interface AirportListProps {
  airports: Airport[];
  /**
   * A translation key, not the text itself.
   */
  title: string;
  /**
   * Shown in the banner for no results. When it is "", an empty list stays without a banner, as
   * nothing was searched for.
   */
  searchText: string;
  isLoading: boolean;
  onSelect: (airport: Airport) => void;
}

const testIDContext = TestIDContext.airportsWidget;

/**
 * The bottom inset is padding of the content, not of the list, so rows scroll through to the edge
 * of the screen and the last one still comes to rest above it.
 */
const createStyles = ({ colors: { background }, safeAreaInsets, spacing }: StyleContext) =>
  StyleSheet.create({
    list: { flex: 1 },
    content: { paddingBottom: safeAreaInsets.bottom },
    title: { marginHorizontal: spacing.gapL, marginTop: spacing.gapL, marginBottom: spacing.gapS },
    separator: { marginHorizontal: spacing.gapL, backgroundColor: background.secondary },
  });

/**
 * Stands outside the component, so the list gets the same function on each render.
 */
const renderSkeletonItem = (index: number) => (
  <SearchResultItemSkeleton testIDContext={testIDContext} index={index} />
);

export const AirportList = ({
  airports,
  title,
  searchText,
  isLoading,
  onSelect,
}: AirportListProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Stays null until the list is mounted, hence the optional call in the effect below.
  const list = useRef<FlatList<Airport>>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: other results begin at the top
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [searchText]);

  // Taps are "handled" by the rows while the keyboard is open, so an airport is chosen with the
  // first tap instead of the keyboard merely closing. The banner gets its message twice, once with
  // markup for display and once as a plain string.
  return (
    <View style={styles.list}>
      <List
        data={airports}
        keyExtractor={({ id }) => id}
        renderItem={({ item: airport, index }) => {
          // The display form carries an airport field of its own, which is taken out so that the
          // rest can be spread as props of the row.
          const { airport: _airport, ...row } = airportToDisplay(airport);
          // A tap reports the record from the list, not its display form, so the caller gets the
          // id it stores.
          return (
            <Item
              {...row}
              size="small"
              testIDContext={testIDContext}
              index={index}
              onPress={() => onSelect(airport)}
            />
          );
        }}
        skeleton={{ showSkeleton: isLoading, renderSkeletonItem, skeletonItemCount: 4 }}
        ItemSeparatorComponent={<Separator style={styles.separator} />}
        ListHeaderComponent={
          <Text
            accessibilityRole="header"
            {...textLooks.heading}
            style={styles.title}
            testID={generateTestID([testIDContext, ElementID.headline])}
          >
            {t(title)}
          </Text>
        }
        ListEmptyComponent={
          searchText ? (
            <Banner
              description={
                <MarkupTranslatedText
                  i18nKey="general:err_no_results"
                  values={{ value: searchText }}
                />
              }
              stringifiedDescription={removeMarkup(
                t("general:err_no_results", { value: searchText }),
              )}
            />
          ) : undefined
        }
        ref={list}
        keyboardShouldPersistTaps="handled"
        {...dismissKeyboardOnDrag}
        contentContainerStyle={styles.content}
        testID={generateTestID([testIDContext])}
      />
    </View>
  );
};

/*
 * Lists the latest searches below the search form and renders nothing when there are none. The
 * selector picks them from the store in relation to today, and each becomes a row with its route
 * and dates. A tap rebuilds a complete selection from the stored search and the current one,
 * writes it to the store and opens the outbound results directly, without asking for airports or
 * dates again.
 */
import { useTranslation } from "react-i18next";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { dateOnlyToDateObjectAtDeviceLocalMidnight } from "@/common/dates";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import { AnalyticsAction, AnalyticsEvent } from "@/services/platform/analytics";
import { useToday } from "@/services/platform/appState";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import type { ItemProps } from "@/ui/components/Item";
import { List } from "@/ui/components/List";
import { Text } from "@/ui/components/Text";
import { useAnalyticsScreenContext } from "@/ui/components/tracking";
import { ElementID, generateTestID, TestIDContext } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { selectFlightSearchSelectedData, selectMostRecentSearches } from "../selectors/selectors";
import { flightSearchSlice } from "../state/flightSearchSlice";
import type { RecentSearch } from "../state/RecentSearch";
import { createBookingTabVariables } from "./createBookingTabVariables";
import { concatOriginAndDestination, formatDatesAndConcatSameYear } from "./recentSearchTexts";

const testIDContext = TestIDContext.recentSearchesWidget;

/**
 * The negative margin cancels the horizontal padding of the tab's content, so the rows reach the
 * edges of the screen while the heading stays indented.
 */
const createStyles = (context: StyleContext) =>
  StyleSheet.create({
    list: { marginHorizontal: -createBookingTabVariables(context).paddingHorizontal },
  });

/**
 * A missing or empty date becomes null, as with the return date of a one-way trip.
 */
const toDate = (dateOnly: string | null | undefined) =>
  dateOnly ? dateOnlyToDateObjectAtDeviceLocalMidnight(dateOnly) : null;

/** Searches that can be repeated with a tap. */
export const RecentSearches = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { log } = useAnalyticsScreenContext();
  const today = useToday();
  const searches = useAppSelector((state) => selectMostRecentSearches(state, today));
  const selected = useAppSelector(selectFlightSearchSelectedData);
  // Has to stay below the hooks, which must run in the same order on each render.
  if (searches.length === 0) return null;

  const repeat = ({ data }: RecentSearch) => {
    log({
      event: AnalyticsEvent.List,
      category: "previous_search",
      action: AnalyticsAction.Select,
    });
    // The vacancy data of the current selection belongs to other flights, so it is left out of the
    // base for the repeated search.
    const { outboundVacancy: _outbound, inboundVacancy: _inbound, ...rest } = selected;
    const { pax, paxDetails } = rest;
    // Searches of earlier versions hold less than a selection.
    const { cart: _cart, ...repeated } = { ...rest, inboundDate: null, ...data };
    // Later spreads win: the current selection fills gaps, the null keeps its return date out of a
    // search stored without one, and the stored data overrides both. The cart is dropped whichever
    // side it came from. Passengers come last, so a search made for 1 traveller is repeated for 3
    // if 3 are chosen now.
    dispatch(flightSearchSlice.actions.replaceSelectedData({ ...repeated, pax, paxDetails }));
    navigate(ModalScreen.FlightSearchAndBook, { screen: StackScreen.FlightSearchResultOutbound });
  };

  const rows = searches.map(
    (search): ItemProps => ({
      testIDContext,
      size: "small",
      label: concatOriginAndDestination({ ...search.data, t }),
      description: formatDatesAndConcatSameYear(
        toDate(search.data.outboundDate),
        toDate(search.data.inboundDate),
      ),
      leftIconName: "Plane",
      rightIconName: "ChevronRightV2",
      onPress: () => repeat(search),
    }),
  );

  // The list doesn't scroll by itself because it lies within the tab's vertical scroll view.
  return (
    <View style={style} testID={generateTestID([testIDContext])}>
      <Text
        accessibilityRole="header"
        {...textLooks.heading}
        testID={generateTestID([testIDContext, ElementID.headline])}
      >
        {t("general:recent_searches")}
      </Text>
      <View style={styles.list}>
        <List
          data={rows}
          scrollEnabled={false}
          testID={generateTestID([testIDContext, ElementID.listContainer])}
        />
      </View>
    </View>
  );
};

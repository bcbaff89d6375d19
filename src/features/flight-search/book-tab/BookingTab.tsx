/*
 * Lays out the scrolling screen on which a flight search begins, with the search form and its
 * picture at the top and the recommended destinations below. The screen itself reads nothing but
 * the journey type from the store, and uses it only for analytics; the widgets get their own data
 * and start the navigation.
 */
import { ScrollView, StyleSheet } from "react-native";
import { TabScreen } from "@/navigation/routeNames";
import {
  AnalyticsParam,
  AnalyticsScreen,
  commonFlightSearchAnalyticsScreenData,
} from "@/services/platform/analytics";
import { useAppSelector } from "@/state/hooks";
import { createContainerStyles } from "@/ui/components/Container";
import { Spacer } from "@/ui/components/Spacer";
import { useSetAnalyticsScreen } from "@/ui/components/tracking";
import { tID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { getScrollableTabScreenOptions } from "@/ui/navigation/getScrollableTabScreenOptions";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { selectJourneyType } from "../selectors/selectors";
import { createBookingTabVariables } from "./createBookingTabVariables";
import { SearchWidget } from "./SearchWidget";
import { TopDestinations } from "./TopDestinations";

const createStyles = (context: StyleContext) => {
  const { container } = createContainerStyles(context);
  // The order within content matters: flex from the container must be overridden after the spread.
  // With flexGrow alone the content fills at least the height of the screen but can still grow
  // beyond it and scroll.
  return StyleSheet.create({
    screen: { backgroundColor: container.backgroundColor },
    content: { ...container, ...createBookingTabVariables(context), flex: undefined, flexGrow: 1 },
  });
};

/** The Book tab: where a search for flights begins. */
export const BookingTab = () => {
  const styles = useThemeAwareObject(createStyles);
  const journeyType = useAppSelector(selectJourneyType);
  // Analytics gets the trip type in lower case, so ROUND_TRIP is reported as round_trip.
  useSetAnalyticsScreen(AnalyticsScreen.BookingTab, {
    ...commonFlightSearchAnalyticsScreenData,
    [AnalyticsParam.TripType]: journeyType.toLowerCase(),
  });

  return (
    <ScrollView
      {...getScrollableTabScreenOptions(useAppNavigation())}
      style={styles.screen}
      contentContainerStyle={styles.content}
      testID={tID(`tab_screen_${TabScreen.BOOK}`)}
    >
      <SearchWidget />
      <Spacer size="gapXxl" />
      <TopDestinations />
    </ScrollView>
  );
};

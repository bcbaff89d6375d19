/*
 * Shows a horizontal row of teasers for recommended destinations, or nothing while there are none.
 * The items come from a hook; a tap on one logs the choice, puts its airport into the store as the
 * destination and opens the search modal at the origin. The airport code decides whether the step
 * for the destination can be skipped later on.
 */
import { useTranslation } from "react-i18next";
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import { AnalyticsAction, AnalyticsEvent, AnalyticsParam } from "@/services/platform/analytics";
import { useAppDispatch } from "@/state/hooks";
import { Spacer } from "@/ui/components/Spacer";
import { Teaser } from "@/ui/components/Teaser";
import { Text } from "@/ui/components/Text";
import { useAnalyticsScreenContext } from "@/ui/components/tracking";
import { ElementID, generateTestID, TestIDContext } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { flightSearchSlice } from "../state/flightSearchSlice";
import { createBookingTabVariables } from "./createBookingTabVariables";
import { useTopDestinationsFocusEffect } from "./useTopDestinationsFocusEffect";

const testIDContext = TestIDContext.topDestinationsWidget;

/**
 * The list's negative margin and the content's padding cancel each other out: at rest the first
 * teaser lines up with the heading, yet while scrolling the teasers run to the edge of the screen.
 */
const createStyles = (context: StyleContext) => {
  const { paddingHorizontal } = createBookingTabVariables(context);
  return StyleSheet.create({
    list: { marginHorizontal: -paddingHorizontal },
    content: { paddingHorizontal, paddingBottom: paddingHorizontal, gap: context.spacing.gapM },
  });
};

/** Recommended places; each begins a search towards it. */
export const TopDestinations = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { log } = useAnalyticsScreenContext();
  const destinations = useTopDestinationsFocusEffect()?.items;
  // Covers both a missing result and an empty list. It stands after the hooks, since none of them
  // may be skipped between renders.
  if (!destinations?.length) return null;

  // Takes an empty string for a teaser without an airport; null and undefined are turned into one
  // before the call.
  const startSearch = (airportCode: string) => {
    log({
      event: AnalyticsEvent.Teaser,
      category: "top_destination",
      action: AnalyticsAction.Select,
      otherParams: { [AnalyticsParam.Destination]: airportCode },
    });
    // Written before navigating, since the modal may skip the choice of a destination and then
    // depends on the store. The code OSL gives the list ["OSL"] and skipDestination true; an empty
    // code gives an empty list, which removes an earlier destination, and false.
    dispatch(
      flightSearchSlice.actions.updateSelectedData({
        destinations: airportCode ? [airportCode] : [],
      }),
    );
    navigate(ModalScreen.FlightSearchAndBook, {
      screen: StackScreen.FlightSearchOrigin,
      // Without a code the destination is still to be chosen.
      params: { skipDestination: airportCode !== "" },
    });
  };

  // Text, picture and airport code may all be missing from an item, so the position serves as the
  // key. The list scrolls sideways and thus doesn't compete with the vertical scrolling of the tab
  // around it.
  return (
    <View style={style} testID={generateTestID([testIDContext])}>
      <Text
        accessible
        accessibilityRole="header"
        {...textLooks.heading}
        testID={generateTestID([testIDContext, ElementID.headline])}
      >
        {t("general:top_destinations")}
      </Text>
      <Spacer size="gapM" />
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={destinations}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => (
          <Teaser
            url={item.imageLink ?? undefined}
            headline={item.headline ?? ""}
            subline={item.subline ?? ""}
            testIDContext={testIDContext}
            index={index}
            onPress={() => startSearch(item.airportCode ?? "")}
          />
        )}
        style={styles.list}
        contentContainerStyle={styles.content}
        testID={generateTestID([testIDContext, ElementID.itemContainer])}
      />
    </View>
  );
};

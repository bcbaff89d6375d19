/*
 * Fills the place of the results when a search finds no flight. Its button leads to the choice of
 * dates, by a way that depends on which screens are in the stack at that moment.
 */
import { useTranslation } from "react-i18next";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { StackScreen } from "@/navigation/routeNames";
import { AlertInfo } from "@/ui/components/AlertInfo";
import { Button } from "@/ui/components/Button";
import { generateTestID, TestIDContext } from "@/ui/design-system/testIdentifiers";
import EmptyFlightSearch from "@/ui/illustrations/EmptyFlightSearch";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";

const styles = StyleSheet.create({ button: { alignSelf: "stretch" } });

/** Tells that no flight was found, and leads back to the days of the journey. */
export const EmptyFlightSearchResult = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();

  // The stack is read on the press and not while rendering, so the decision fits the screens that
  // are open by then.
  const adjustSearch = () => {
    const hasDates = navigation
      .getState()
      .routes.some(({ name }) => name === StackScreen.FlightSearchDate);
    // Going back keeps the screens before the dates: from origin, destination, dates and results,
    // the first three remain. In the other case the dates become the only screen, so that going
    // back doesn't end at the empty results again.
    if (hasDates) navigation.popTo(StackScreen.FlightSearchDate);
    // A repeated search has begun with the results.
    else navigation.reset({ index: 0, routes: [{ name: StackScreen.FlightSearchDate }] });
  };

  return (
    <AlertInfo
      top={<EmptyFlightSearch />}
      title={t("general:empty_flight_search_results_title")}
      subtitle={t("general:empty_flight_search_results_subtitle")}
      centerText
      testIDContext={TestIDContext.flightSearchResults}
      style={style}
    >
      <Button
        type="primary"
        label={t("general:empty_flight_search_results_button")}
        onPress={adjustSearch}
        identityTag="empty_flight_search_results_button"
        style={styles.button}
        testID={generateTestID("empty_flight_search_result_cta")}
      />
    </AlertInfo>
  );
};

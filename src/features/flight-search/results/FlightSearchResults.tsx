import { useCallback, useEffect, useRef } from "react";
import { useTranslation } from "react-i18next";
import { FlatList, StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import type { BottomSheetHandle } from "@/ui/components/BottomSheet";
import { CurrencyBottomSheet } from "@/ui/components/CurrencyBottomSheet";
import { LoadingIndicator } from "@/ui/components/LoadingIndicator";
import { PullToRefresh } from "@/ui/components/PullToRefresh";
import { useLazyFlag } from "@/ui/components/useLazyFlag";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { SomethingWentWrong } from "@/ui/navigation/SomethingWentWrong";
import { useSearchedAirports } from "../airports/useSearchedAirports";
import { FlightPosition } from "../FlightPosition";
import { FlightSearchHeader } from "../FlightSearchHeader";
import { selectFlightSearchSelectedData } from "../selectors/selectors";
import type { FlightVacancyGroup } from "../state/FlightSearchSelectedData";
import { flightSearchSlice } from "../state/flightSearchSlice";
import { useFareTypes } from "../vacancies/useFareTypes";
import { EmptyFlightSearchResult } from "./EmptyFlightSearchResult";
import { FlightCard } from "./FlightCard";
import { PriceSlider } from "./PriceSlider";
import { ResultListHeader } from "./ResultListHeader";
import { useFlights } from "./useFlights";

interface FlightSearchResultsProps {
  flightPosition: FlightPosition;
  /** Called when the choice is stored. Has to stay the same function. */
  onFlightSelected: () => void;
}

/** About as many cards as a screen shows. */
const FIRST_CARDS = 3;
/** How much of a long list is kept drawn, in heights of the list. */
const DRAWN_SCREENS = 5;

const { updateRecentSearches, updateSelectedData } = flightSearchSlice.actions;

const createStyles = ({ colors: { background }, spacing, safeAreaInsets }: StyleContext) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: background.primary },
    list: { flex: 1 },
    content: {
      flexGrow: 1,
      gap: spacing.gapL,
      padding: spacing.gapL,
      paddingBottom: safeAreaInsets.bottom || spacing.gapL,
    },
  });

/** The flights of one leg on its chosen day. */
export const FlightSearchResults = ({
  flightPosition,
  onFlightSelected,
}: FlightSearchResultsProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const dispatch = useAppDispatch();
  const selected = useAppSelector(selectFlightSearchSelectedData);
  const currencySheet = useRef<BottomSheetHandle>(null);
  const query = useFlights(flightPosition);
  const fareTypes = useFareTypes();
  const { data: flights, isManuallyRefetching } = query;
  const { isFetched: hasAirportAnswer } = useSearchedAirports();
  // Only for the first answer, as each card asks again for airports that are missing. Without them there
  // are no prices, and the fares of the chosen flight say that something is missing.
  const isWaitingForAirports = !fareTypes && !hasAirportAnswer;
  const isLoading = useLazyFlag(
    query.isLoading || isWaitingForAirports,
    { minimumOnTime: 500 },
    false,
  );

  useEffect(() => {
    dispatch(updateRecentSearches(selected));
  }, [dispatch, selected]);

  const selectFlight = useCallback(
    (flight: FlightVacancyGroup) => {
      const isOutbound = flightPosition === FlightPosition.outbound;
      dispatch(
        updateSelectedData(isOutbound ? { outboundVacancy: flight } : { inboundVacancy: flight }),
      );
      onFlightSelected();
    },
    [dispatch, flightPosition, onFlightSelected],
  );

  const renderList = () => {
    if (isLoading || !flights) {
      return (
        <LoadingIndicator message={t("general:items_loading", { items: t("general:flights") })} />
      );
    }
    return (
      <FlatList
        data={flights}
        keyExtractor={({ flightId }) => flightId}
        renderItem={({ item, index }) => (
          <FlightCard
            flight={item}
            fareTypes={fareTypes}
            index={index}
            onFlightSelected={selectFlight}
          />
        )}
        initialNumToRender={FIRST_CARDS}
        windowSize={DRAWN_SCREENS}
        ListHeaderComponent={
          flights.length > 0 ? (
            <ResultListHeader
              flightPosition={flightPosition}
              onCurrencyPress={() => currencySheet.current?.present()}
            />
          ) : undefined
        }
        ListEmptyComponent={<EmptyFlightSearchResult />}
        refreshControl={<PullToRefresh refreshing={query.isFetching} onRefresh={query.refresh} />}
        style={styles.list}
        contentContainerStyle={styles.content}
      />
    );
  };

  return (
    <SafeAreaView edges={["left", "right"]} style={styles.screen}>
      <FlightSearchHeader />
      {query.error || isManuallyRefetching ? (
        <SomethingWentWrong
          errorMessageKey="error_flights"
          errorCode={query.errorCode}
          onTryAgain={query.manuallyRefetch}
          isTryingAgain={isManuallyRefetching}
        />
      ) : (
        <>
          <PriceSlider flightPosition={flightPosition} flights={flights} showSkeleton={isLoading} />
          {renderList()}
        </>
      )}
      <CurrencyBottomSheet ref={currencySheet} />
    </SafeAreaView>
  );
};

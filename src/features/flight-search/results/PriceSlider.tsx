import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { AnalyticsAction, AnalyticsEvent } from "@/services/platform/analytics";
import { useAppDispatch } from "@/state/hooks";
import { SkeletonBoneAnimationProvider } from "@/ui/components/Skeleton";
import { useAnalyticsScreenContext } from "@/ui/components/tracking";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Primitives } from "@/ui/design-system/tokens";
import { SLIDER_EXTENSION_DAYS } from "../constants";
import { FlightPosition } from "../FlightPosition";
import { flightSearchSlice } from "../state/flightSearchSlice";
import type { ContinuousSliderItem } from "../vacancies/flightVacancies";
import { SliderItem } from "./SliderItem";
import { usePricesByDay } from "./usePricesByDay";

interface PriceSliderProps {
  flightPosition: FlightPosition;
  showSkeleton: boolean;
}

const MOST_DAYS = 2 * SLIDER_EXTENSION_DAYS + 1;

const styles = StyleSheet.create({
  strip: {
    height: 60,
    paddingVertical: 3,
    borderWidth: 1,
    borderColor: Primitives.color.neutral.grey1,
  },
});

/** The days around the chosen one with their prices; a tap moves the leg to another day. */
export const PriceSlider = ({ flightPosition, showSkeleton }: PriceSliderProps) => {
  const dispatch = useAppDispatch();
  const { log } = useAnalyticsScreenContext();
  const { chosenDay, items, isAnswered, hasFailed } = usePricesByDay(flightPosition);
  const list = useRef<FlatList<ContinuousSliderItem>>(null);
  const chosenIndex = useNewestRef(items.findIndex(({ date }) => date === chosenDay));
  const hasItems = items.length > 0;

  const centreChosenDay = useCallback(() => {
    if (!hasItems) return;
    const index = Math.max(0, chosenIndex.current);
    list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: false });
  }, [hasItems, chosenIndex]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another day is centred, too
  useFocusEffect(useCallback(centreChosenDay, [centreChosenDay, chosenDay]));

  const chooseDay = useCallback(
    (day: string) => {
      log({
        event: AnalyticsEvent.Modal,
        category: "travel_date_slider",
        action: AnalyticsAction.Select,
      });
      const isOutbound = flightPosition === FlightPosition.outbound;
      dispatch(
        flightSearchSlice.actions.updateSelectedData(
          isOutbound ? { outboundDate: day } : { inboundDate: day },
        ),
      );
    },
    [log, dispatch, flightPosition],
  );

  return (
    <SkeletonBoneAnimationProvider>
      <View style={styles.strip} testID={generateTestID(["price_slider_widget"])}>
        <FlatList
          ref={list}
          horizontal
          data={items}
          keyExtractor={({ date }) => date}
          // All days have to be laid out before one of them can be centred.
          initialNumToRender={MOST_DAYS}
          showsHorizontalScrollIndicator={false}
          onContentSizeChange={centreChosenDay}
          onScrollToIndexFailed={({ index, averageItemLength }) =>
            list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false })
          }
          renderItem={({ item: { date, price, currencyId, disabled } }) => (
            <SliderItem
              date={date}
              price={price}
              currencyId={currencyId}
              selected={date === chosenDay}
              disabled={disabled}
              showSkeleton={showSkeleton || (!price && !isAnswered && !hasFailed)}
              isUnknown={hasFailed}
              onPress={chooseDay}
              testID={generateTestID(["price_slider_widget", `item_${date}`]) ?? ""}
            />
          )}
        />
      </View>
    </SkeletonBoneAnimationProvider>
  );
};

import { useFocusEffect } from "@react-navigation/native";
import { type ComponentRef, useCallback, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { AnalyticsAction, AnalyticsEvent } from "@/services/platform/analytics";
import { useAppDispatch } from "@/state/hooks";
import { SkeletonBoneAnimationProvider } from "@/ui/components/Skeleton";
import { useAnalyticsScreenContext } from "@/ui/components/tracking";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Primitives } from "@/ui/design-system/tokens";
import { FlightPosition } from "../FlightPosition";
import type { FlightVacancyGroup } from "../state/FlightSearchSelectedData";
import { flightSearchSlice } from "../state/flightSearchSlice";
import { SliderItem } from "./SliderItem";
import { usePricesByDay } from "./usePricesByDay";

interface PriceSliderProps {
  flightPosition: FlightPosition;
  /** Those of the chosen day. */
  flights?: FlightVacancyGroup[];
  showSkeleton: boolean;
}

const styles = StyleSheet.create({
  strip: {
    height: 60,
    paddingVertical: 3,
    borderWidth: 1,
    borderColor: Primitives.color.neutral.grey1,
  },
});

/** The days around the chosen one with their prices; a tap moves the leg to another day. */
export const PriceSlider = ({ flightPosition, flights, showSkeleton }: PriceSliderProps) => {
  const dispatch = useAppDispatch();
  const { log } = useAnalyticsScreenContext();
  const { chosenDay, items, isAnswered, hasFailed } = usePricesByDay(flightPosition, flights);
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const widths = useRef({ strip: 0, days: 0 });
  const chosenIndex = Math.max(
    0,
    items.findIndex(({ date }) => date === chosenDay),
  );
  const dayCount = items.length;

  /** All days are about as wide. */
  const centreChosenDay = useCallback(() => {
    const centre = ((chosenIndex + 0.5) * widths.current.days) / dayCount;
    const x = Math.max(0, centre - widths.current.strip / 2);
    if (dayCount > 0) strip.current?.scrollTo({ x, animated: false });
  }, [chosenIndex, dayCount]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another day can have the same place
  useFocusEffect(useCallback(() => centreChosenDay(), [centreChosenDay, chosenDay]));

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
        <ScrollView
          ref={strip}
          horizontal
          showsHorizontalScrollIndicator={false}
          onLayout={({ nativeEvent }) => {
            widths.current.strip = nativeEvent.layout.width;
            centreChosenDay();
          }}
          onContentSizeChange={(width) => {
            widths.current.days = width;
            centreChosenDay();
          }}
        >
          {items.map(({ date, price, currencyId, disabled }) => (
            <SliderItem
              key={date}
              date={date}
              price={price}
              currencyId={currencyId}
              selected={date === chosenDay}
              disabled={disabled}
              showSkeleton={showSkeleton || (!price && !isAnswered && !hasFailed)}
              isUnknown={!price && (hasFailed || !disabled)}
              onPress={chooseDay}
              testID={generateTestID(["price_slider_widget", `item_${date}`]) ?? ""}
            />
          ))}
        </ScrollView>
      </View>
    </SkeletonBoneAnimationProvider>
  );
};

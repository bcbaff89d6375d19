/*
 * Lets the passenger choose an outbound day and, for a round trip, an inbound one. Both days live
 * in the store, and the calendar gets no handler from here: a choice reaches this screen as a
 * change of the store. Title, focus, messages and the bottom area are all derived from the two
 * days, the range flag and the state of the departure dates query. Clearing writes null for both
 * days, which starts the cycle again with the outbound day.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useLayoutEffect, useMemo, useRef } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { getLaterDateOnly } from "@/common/dates";
import { useFirstDayOfWeek } from "@/i18n/useFirstDayOfWeek";
import { StackScreen } from "@/navigation/routeNames";
import {
  AnalyticsParam,
  AnalyticsScreen,
  commonFlightSearchAnalyticsScreenData,
} from "@/services/platform/analytics";
import { useToday } from "@/services/platform/appState";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { Banner } from "@/ui/components/Banner";
import { Separator } from "@/ui/components/Separator";
import { useSetAnalyticsScreen } from "@/ui/components/tracking";
import { useLazyFlag } from "@/ui/components/useLazyFlag";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { renderHeaderTitle } from "@/ui/navigation/renderHeaderTitle";
import { ErrorViewSize, SomethingWentWrong } from "@/ui/navigation/SomethingWentWrong";
import {
  useStackNavigationBottomContext,
  useStickyBottom,
  useStickyBottomNavigation,
} from "@/ui/navigation/stickyBottom";
import { selectFlightSearchCalendar, selectJourneyType } from "../selectors/selectors";
import { flightSearchSlice } from "../state/flightSearchSlice";
import { useLogTap } from "../useLogTap";
import { ChosenDates } from "./ChosenDates";
import { CalendarPicker } from "./calendar/CalendarPicker";
import { listMonths } from "./calendar/listMonths";
import { WeekDays } from "./calendar/WeekDays";
import { DateField, type DateFieldRef } from "./DateField";
import { useDepartureDates } from "./useDepartureDates";

const createStyles = ({ colors: { background, border }, spacing }: StyleContext) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: background.primary },
    fields: {
      flexDirection: "row",
      gap: spacing.gapS,
      paddingHorizontal: spacing.gapL,
      paddingVertical: spacing.gapM,
    },
    separator: { backgroundColor: border.neutral },
    message: { marginHorizontal: spacing.gapL, marginTop: spacing.gapXl },
    calendar: { flex: 1 },
  });

/** Where the passenger picks the days of the journey from those that have flights. */
export const FlightSearchDate = () => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const navigation = useStickyBottomNavigation();
  const { bottomMargin } = useStackNavigationBottomContext().bottomInsets;
  const dispatch = useAppDispatch();
  const logTap = useLogTap();
  const journeyType = useAppSelector(selectJourneyType);
  const { outboundDate, inboundDate, rangeSelectable } = useAppSelector(selectFlightSearchCalendar);
  // Moves on at midnight while the screen is open, which renews the months and the first day that
  // counts.
  const today = useToday();
  const weekStartsOn = useFirstDayOfWeek();
  // Memoised so that the calendar gets the same array until the day or the start of the week
  // changes.
  const months = useMemo(() => listMonths(today, weekStartsOn), [today, weekStartsOn]);
  const query = useDepartureDates();
  // The minimum time keeps the skeleton from flashing by when an answer comes quickly.
  const showSkeleton = useLazyFlag(query.isLoading, { minimumOnTime: 500 });
  const outboundField = useRef<DateFieldRef>(null);
  const inboundField = useRef<DateFieldRef>(null);
  useSetAnalyticsScreen(AnalyticsScreen.Calendar, commonFlightSearchAnalyticsScreenData);

  const { error, errorCode, isManuallyRefetching } = query;
  // Stays true during a retry started by hand, so the message keeps its place and can show that
  // the retry is running.
  const hasFailed = Boolean(error) || isManuallyRefetching;
  // Still true when both days are chosen, so the title goes on naming the way back.
  const isInboundNext = rangeSelectable && Boolean(outboundDate);
  // A one-way trip is complete with its outbound day, a round trip only with both.
  const isSelectionComplete = Boolean(outboundDate && (inboundDate || !rangeSelectable));
  // True only between the two choices of a round trip.
  const isInboundAsked = isInboundNext && !isSelectionComplete;
  // The earliest day that counts. With today the 1st and an outbound day on the 10th, it is the
  // 10th while the way back is asked for and the 1st otherwise. Today is also the lower limit when
  // the outbound day has passed.
  const firstDay = getLaterDateOnly((isInboundAsked && outboundDate) || today, today);
  // Undefined data means no answer yet, which isn't the same as an answer without days. The days
  // are year-first strings, so comparing them as text compares them in time. The first day itself
  // counts, which allows a return on the day of departure.
  const hasNoDays =
    query.data !== undefined &&
    !Object.values(query.data)
      .flat()
      .some((day) => day >= firstDay);
  // The skeleton can outlast the loading, and a query can be pending without loading, so each is
  // checked as well as the failure.
  const areDaysMissing = showSkeleton || hasFailed || query.isPending;
  // Once an outbound day is chosen the fields stay enabled, so the inbound one can hold the focus
  // while its days load.
  const areFieldsDisabled = !outboundDate && areDaysMissing;

  const title = t("general:select_value", {
    value: t(isInboundNext ? "general:calendar_inbound" : "general:calendar_outbound"),
  });
  // A layout effect sets the title before the screen is painted, so the previous one isn't seen
  // for a moment.
  useLayoutEffect(() => {
    navigation.setOptions({ title, headerTitle: (props) => renderHeaderTitle(props, "title") });
  }, [navigation, title]);

  // Both fields lose the focus first, so none keeps it once the trip is complete or an error
  // shows. On a one-way trip the inbound ref is null and the optional call does nothing.
  useEffect(() => {
    outboundField.current?.blur();
    inboundField.current?.blur();
    // Disabled fields are left alone. The effect runs again when they become enabled, and then
    // sets the focus.
    if (error || areFieldsDisabled) return;
    if (!outboundDate) outboundField.current?.focus();
    else if (!inboundDate) inboundField.current?.focus();
  }, [outboundDate, inboundDate, error, areFieldsDisabled]);

  // Has to keep its identity between renders, because the focus effect below depends on it and
  // would otherwise run after each one.
  const emptyDates = useCallback(
    () =>
      dispatch(
        flightSearchSlice.actions.updateSelectedData({ outboundDate: null, inboundDate: null }),
      ),
    [dispatch],
  );
  // Only a press is logged as a reset. The focus effect empties passed days through emptyDates
  // directly, without a log entry.
  const clear = () => {
    emptyDates();
    logTap("reset_button");
  };
  // The calendar can't take back a day that has passed. Later screens keep it: there it may still be that day.
  useFocusEffect(
    useCallback(() => {
      // Today itself is kept. After emptying, outboundDate is null, so the next run stops here.
      if (outboundDate && outboundDate < today) emptyDates();
    }, [outboundDate, today, emptyDates]),
  );

  // Handed on only when the selection is complete, so the outbound day is set by then. The inbound
  // day can be null on a one-way trip.
  const confirmSearchForFlightsButton = () => {
    logTap("confirm_button", {
      [AnalyticsParam.DepartureDate]: outboundDate,
      [AnalyticsParam.ReturnDate]: inboundDate,
    });
    navigation.navigate(StackScreen.FlightSearchResultOutbound);
  };

  // Without an outbound day this passes null, which takes the bottom area away after clearing.
  useStickyBottom(
    outboundDate && (
      <ChosenDates
        journeyType={journeyType}
        outboundDate={outboundDate}
        inboundDate={inboundDate}
        onClear={clear}
        onSearch={isSelectionComplete ? confirmSearchForFlightsButton : undefined}
      />
    ),
  );

  return (
    <SafeAreaView edges={["left", "right"]} style={styles.screen}>
      <View style={styles.fields}>
        <DateField
          ref={outboundField}
          label={t("general:outbound")}
          placeholder={t("general:select_value", { value: t("general:calendar_outbound") })}
          date={outboundDate}
          isLabelFaint={areFieldsDisabled}
          isDisabled={areFieldsDisabled}
          testID="flight_search_date_outbound"
        />
        {rangeSelectable && (
          <DateField
            ref={inboundField}
            label={t("general:inbound")}
            placeholder={t("general:select_value", { value: t("general:calendar_inbound") })}
            date={inboundDate}
            isLabelFaint={!inboundDate && areDaysMissing}
            isDisabled={areFieldsDisabled}
            testID="flight_search_date_inbound"
          />
        )}
      </View>
      <WeekDays />
      <Separator style={styles.separator} />
      {hasFailed && (
        <SomethingWentWrong
          size={ErrorViewSize.Small}
          errorCode={errorCode}
          errorMessageKey={
            isInboundNext && !inboundDate ? "error_calendar_arrival" : "error_calendar_departure"
          }
          onTryAgain={query.manuallyRefetch}
          isTryingAgain={isManuallyRefetching}
          style={styles.message}
        />
      )}
      {hasNoDays && !areDaysMissing && (
        <Banner description={t("general:no_flights_found")} style={styles.message} />
      )}
      <View style={[styles.calendar, { marginBottom: bottomMargin }]}>
        <CalendarPicker months={months} departureDates={query.data} showSkeleton={showSkeleton} />
      </View>
    </SafeAreaView>
  );
};

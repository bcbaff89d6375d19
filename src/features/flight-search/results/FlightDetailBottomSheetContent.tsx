/*
 * Shows the parts of one flight inside a bottom sheet, flights and stopovers in turn as its
 * schedule gives them. The flight is picked by its id from the vacancies that the query loads for
 * its position. Until it is there a spinner turns; if loading fails or the flight is no longer
 * among the vacancies, an error with a button to try again takes the place of the list.
 */
import { useCallback } from "react";
import { useTranslation } from "react-i18next";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import type { FlightVacancy } from "@/services/backend/flight-offer/vacancyRecords";
import { AnalyticsParam } from "@/services/platform/analytics";
import { CustomBottomSheetFlatList } from "@/ui/components/BottomSheet";
import { DismissButton } from "@/ui/components/DismissButton";
import { useBottomSheetAnalyticsLogger } from "@/ui/components/tracking";
import { ElementID, generateTestID, TestIDContext } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { SomethingWentWrong } from "@/ui/navigation/SomethingWentWrong";
import type { FlightPosition } from "../FlightPosition";
import { FlightTimeline } from "../flight-card/FlightTimeline";
import {
  mapScheduleToFlightDetailListItems,
  optionalFlightVacancyFields,
} from "../vacancies/flightSchedule";
import { useFlightVacancies } from "../vacancies/useFlightVacancies";
import { FlightDetailHeader } from "./FlightDetailHeader";
import { TransferBanner } from "./TransferBanner";

interface FlightDetailBottomSheetContentProps {
  flightId: string;
  flightPosition: FlightPosition;
}

/**
 * The spinner's colour is kept beside the style sheet, because ActivityIndicator takes it as a
 * prop and not as a style.
 */
const createStyles = ({ colors: { content }, spacing }: StyleContext) => ({
  spinnerColor: content.primary,
  ...StyleSheet.create({
    // A long list scrolls in place of growing beyond the sheet.
    content: { flexShrink: 1, minHeight: 0 },
    spinner: { paddingVertical: 4 * spacing.gapXxl },
    error: { paddingVertical: spacing.gapXxl },
    flight: { padding: spacing.gapL },
  }),
});

/** A flight's parts and stops. */
export const FlightDetailBottomSheetContent = ({
  flightId,
  flightPosition,
}: FlightDetailBottomSheetContentProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  useBottomSheetAnalyticsLogger({
    category: "flight_details",
    otherParams: { [AnalyticsParam.FlightId]: flightId },
  });

  // Null means that the vacancies are loaded but lack this flight, which must differ from
  // undefined, the value while nothing is loaded. The callback stays the same function until
  // flightId changes.
  const findFlight = useCallback(
    (vacancies: FlightVacancy[]) =>
      vacancies.find((vacancy) => vacancy.flightId === flightId) ?? null,
    [flightId],
  );
  // Asks for the optional fields, too, as the list below is made from the flight's schedule.
  const query = useFlightVacancies({
    flightPosition,
    fields: optionalFlightVacancyFields,
    functionName: "FlightDetailBottomSheet>getFlight",
    select: findFlight,
  });
  const { data: flight, error, errorCode, isManuallyRefetching, manuallyRefetch } = query;
  // Sold out since the list was loaded.
  const isGone = flight === null;

  // The order of the checks matters. A flight that is gone is null and would also pass the test
  // for a missing flight, so it has to be caught first or the spinner would never end. During a
  // retry the error stays in place and its button shows the progress. The error is the header of a
  // list without data, so renderItem has nothing to draw there.
  const renderContent = () => {
    if (error || isManuallyRefetching || isGone) {
      return (
        <CustomBottomSheetFlatList
          ListHeaderComponent={
            <SomethingWentWrong
              errorMessageKey="error_tariff_details"
              errorCode={errorCode}
              onTryAgain={manuallyRefetch}
              isTryingAgain={isManuallyRefetching}
              style={styles.error}
            />
          }
          renderItem={() => null}
        />
      );
    }
    // Null was dealt with above, so this is undefined: the first loading is still under way.
    if (!flight) {
      return <ActivityIndicator size="large" color={styles.spinnerColor} style={styles.spinner} />;
    }
    const items = mapScheduleToFlightDetailListItems(flight.schedule);
    return (
      <CustomBottomSheetFlatList
        data={items}
        keyExtractor={(_, index) => String(index)}
        ListHeaderComponent={<FlightDetailHeader flight={flight} />}
        ListFooterComponent={
          <DismissButton
            label={t("general:done")}
            testID={generateTestID([TestIDContext.flightCardDetailsWidget, ElementID.cta])}
          />
        }
        renderItem={({ item, index }) => {
          // The index counts stopovers, too: after one flight and one stopover, the second flight
          // has index 2.
          const testID = generateTestID([
            TestIDContext.flightCardDetailsWidget,
            ElementID.item,
            index,
          ]);
          // Only the two ends of the journey get filled circles. For flight, stopover, flight
          // these are the top circle of item 0 and the bottom circle of item 2, while those next
          // to the stopover stay open. A single flight is first and last at once, so both of its
          // circles are filled.
          return item.type === "STOPOVER" ? (
            <TransferBanner duration={item.stopover.duration} testID={testID} />
          ) : (
            <View style={styles.flight}>
              <FlightTimeline
                flight={item.flight}
                isFirstSegment={index === 0}
                isLastSegment={index === items.length - 1}
                testID={testID}
              />
            </View>
          );
        }}
      />
    );
  };

  // The list keeps the bottom inset itself.
  return (
    <SafeAreaView edges={["left", "right"]} style={styles.content}>
      {renderContent()}
    </SafeAreaView>
  );
};

/*
 * Shows the fares of the flight chosen for one leg, lets the user switch between its cabins, and
 * stores the chosen fare. useFaresOfFlight supplies the fares of the shown cabin together with the
 * loading state, the cabin and the whole list of vacancies. A press on a card looks up the
 * matching fare for each passenger type in that whole list, writes ids and cabin to the store and
 * only then calls onTariffSelected. That order matters, because the screen opened by the callback
 * may read the choice from the store.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import type { FlightVacancy } from "@/services/backend/flight-offer/vacancyRecords";
import { CompartmentId } from "@/services/backend/master-data/enumerations";
import { AnalyticsParam } from "@/services/platform/analytics";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { LoadingIndicator } from "@/ui/components/LoadingIndicator";
import { SegmentedControl } from "@/ui/components/SegmentedControl";
import { Separator } from "@/ui/components/Separator";
import { Text } from "@/ui/components/Text";
import { usePressOnce } from "@/ui/components/usePressOnce";
import { ElementID, generateTestID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { SomethingWentWrong } from "@/ui/navigation/SomethingWentWrong";
import { FlightPosition } from "../FlightPosition";
import { FlightSearchHeader } from "../FlightSearchHeader";
import { selectFlightSearchSelectedData } from "../selectors/selectors";
import { flightSearchSlice } from "../state/flightSearchSlice";
import { useLogTap } from "../useLogTap";
import { useTariffAndCompartmentTranslation } from "../vacancies/useTariffAndCompartmentTranslation";
import { TariffCard } from "./cards/TariffCard";
import { collectFareIds } from "./fareRules";
import { NonSkarvoFlightBanner } from "./NonSkarvoFlightBanner";
import { useFaresOfFlight } from "./useFaresOfFlight";

interface FlightSearchTariffSelectProps {
  flightPosition: FlightPosition;
  /** Called when a choice is stored. */
  onTariffSelected: () => unknown;
}

const WIDGET = "tariff_widget";
/**
 * Holds translation keys, not texts, because t exists only inside the component and the language
 * can change while the app runs.
 */
const headlines = {
  [FlightPosition.outbound]: "general:headline_departure_tariffs",
  [FlightPosition.inbound]: "general:headline_return_tariffs",
};
const { updateSelectedData, updateSelectedCompartmentId } = flightSearchSlice.actions;

/**
 * SafeAreaView below covers only the left and right edges, so the scrolled content has to keep
 * clear of the bottom itself. The inset replaces the usual gap and isn't added to it; an inset of
 * 0 is falsy and falls back to gapL.
 */
const createStyles = ({ colors: { background }, spacing, safeAreaInsets }: StyleContext) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: background.primary },
    content: {
      gap: spacing.gapL,
      padding: spacing.gapL,
      paddingBottom: safeAreaInsets.bottom || spacing.gapL,
    },
  });

/** The fares of a leg's chosen flight, by cabin. */
export const FlightSearchTariffSelect = ({
  flightPosition,
  onTariffSelected,
}: FlightSearchTariffSelectProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const dispatch = useAppDispatch();
  // The stored fare ids of both legs, needed below so that a choice for one leg keeps those of the
  // other.
  const { tariff } = useAppSelector(selectFlightSearchSelectedData);
  const { getTariffName, getCompartmentName } = useTariffAndCompartmentTranslation();
  const logTap = useLogTap();
  const { fares, ...flight } = useFaresOfFlight(flightPosition);
  // Id of the vacancy whose callback is still running, undefined otherwise. It is compared with
  // each card's vacancy, so just the pressed card shows progress.
  const [selectingId, setSelectingId] = useState<string>();
  // The name of the leg, "outbound" or "inbound", which is the key for both the fare ids and the
  // cabin in the store.
  const leg = FlightPosition[flightPosition];

  const select = async ({ id, compartmentId, tariffId }: FlightVacancy) => {
    // The name is logged in English, so the same fare gives the same analytics value in whatever
    // language the app runs.
    logTap("select_button", {
      [AnalyticsParam.TariffType]: getTariffName(tariffId, { lng: "en" }),
    });
    // The pressed vacancy carries a single id, so the others come from the whole list: with an
    // adult and a child fare of the same cabin and tariff, both ids are filled in and ADOLESCENT
    // and INFANT stay "".
    const ids = collectFareIds(flight.vacancies, { compartmentId, tariffId });
    dispatch(updateSelectedData({ tariff: { ...tariff, [leg]: ids } }));
    dispatch(updateSelectedCompartmentId({ [leg]: compartmentId }));
    setSelectingId(id);
    // There is no catch, so an error of the callback still reaches the caller. The reset has to
    // happen either way: this screen can stay mounted beneath the next one, and its button would
    // otherwise still be loading when the user comes back.
    try {
      await onTariffSelected();
    } finally {
      setSelectingId(undefined);
    }
  };
  // A quick second press must not store the choice and run the callback again while the first is
  // being handled.
  const selectOnce = usePressOnce(select);

  // The control reports only a position, so its labels and this lookup must use the same array in
  // the same order: with ECONOMY and BUSINESS offered, index 1 is BUSINESS. A position outside the
  // array falls back to economy.
  const showCompartment = (index: number) => {
    const compartment = flight.offeredCompartments[index] ?? CompartmentId.ECONOMY;
    logTap("compartment_tab", { [AnalyticsParam.CompartmentType]: compartment });
    flight.showCompartment(compartment);
  };

  const renderContent = () => {
    if (flight.isLoading) {
      return (
        <LoadingIndicator message={t("general:items_loading", { items: t("general:tariffs") })} />
      );
    }
    if (flight.hasFailed) {
      return (
        <SomethingWentWrong
          errorMessageKey="error_tariffs"
          errorCode={flight.errorCode}
          onTryAgain={flight.retry}
        />
      );
    }
    // An empty result is no failure. Without any vacancy the cabin control disappears, the banner
    // gets null and the text about missing fares remains. If just the shown cabin has no fares,
    // the control stays, so the user can switch.
    return (
      <ScrollView contentContainerStyle={styles.content} testID={generateTestID([WIDGET])}>
        <Text
          role="heading"
          {...textLooks.strong}
          testID={generateTestID([WIDGET, ElementID.headline])}
        >
          {t(headlines[flightPosition])}
        </Text>
        {flight.offeredCompartments.length > 0 && (
          <SegmentedControl
            values={flight.offeredCompartments.map((id) => getCompartmentName(id))}
            selectedIndex={flight.offeredCompartments.indexOf(flight.compartment)}
            onChange={showCompartment}
            testID={generateTestID([WIDGET, "slider"])}
          />
        )}
        <NonSkarvoFlightBanner
          flightVacancy={flight.vacancies[0] ?? null}
          selectedCompartment={flight.compartment}
        />
        {fares.length === 0 && <Text>{t("general:no_fares_for_passengers")}</Text>}
        {fares.map(({ vacancy, productDetails, excludedTypes }) => (
          <TariffCard
            key={vacancy.id}
            vacancy={vacancy}
            productDetails={productDetails}
            excludedTypes={excludedTypes}
            onSelect={() => selectOnce?.(vacancy)}
            isSelecting={vacancy.id === selectingId}
            testID={`${WIDGET}_type`}
          />
        ))}
      </ScrollView>
    );
  };

  return (
    <SafeAreaView edges={["left", "right"]} style={styles.screen}>
      <FlightSearchHeader />
      <Separator />
      {renderContent()}
    </SafeAreaView>
  );
};

/*
 * Draws the card with the trip type button, the passenger button and the search button, along with
 * the two bottom sheets that the first two open. Both labels come from the store, so a choice made
 * in a sheet shows on the card without any callback. Each button is tied to its sheet by one call
 * of useSheet, which shares the open state between the props for the button and those for the
 * sheet.
 */
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { convertColorToExtendedHexWithAlpha } from "@/common/convertColorToExtendedHexWithAlpha";
import type { JourneyType } from "@/services/backend/master-data/enumerations";
import { AnalyticsAction, AnalyticsEvent } from "@/services/platform/analytics";
import { useAppSelector } from "@/state/hooks";
import { type BottomSheetHandle, BottomSheetWithChildren } from "@/ui/components/BottomSheet";
import { Button } from "@/ui/components/Button";
import { createSurfaceShadow } from "@/ui/components/createSurfaceShadow";
import type { AnyIconName } from "@/ui/components/Icon";
import { Spacer } from "@/ui/components/Spacer";
import { useAnalyticsScreenContext } from "@/ui/components/tracking";
import { generateTestID, TestIDContext } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { selectJourneyType, selectPaxSelection } from "../selectors/selectors";
import { FlightSearchButton } from "./FlightSearchButton";
import { PassengersBottomSheetContent } from "./PassengersBottomSheetContent";
import { TypeOfTripBottomSheetContent } from "./TypeOfTripBottomSheetContent";

/**
 * Being a Record over JourneyType, this fails to compile when a journey type has no icon.
 */
const journeyTypeIcons: Record<JourneyType, AnyIconName> = {
  ONE_WAY: "ArrowRightOutline",
  ROUND_TRIP: "ArrowsSwapHorizontalOutline",
};

/**
 * The background is slightly transparent, so whatever the card is laid over shines through a
 * little.
 */
const createStyles = ({ colors: { background }, spacing }: StyleContext) =>
  StyleSheet.create({
    card: {
      padding: spacing.gapL,
      paddingTop: spacing.gapS,
      borderWidth: 1,
      borderRadius: spacing.radiusL,
      borderColor: background.tertiary,
      backgroundColor: convertColorToExtendedHexWithAlpha(background.primary, 0.9),
      ...createSurfaceShadow({
        color: background.inversePrimary,
        opacity: 0.12,
        offset: 4,
        radius: 8,
      }),
    },
    // Reaches out by the buttons' invisible borders. What doesn't fit beside each other stands below.
    header: {
      flexDirection: "row",
      flexWrap: "wrap",
      columnGap: spacing.gapXs,
      marginHorizontal: -spacing.gapXs,
    },
    headerButton: { flexGrow: 1, flexShrink: 1, paddingHorizontal: 0 },
  });

/** Opens a sheet; its chevron points up as long as the sheet is open. */
const useSheet = (category: string) => {
  const sheet = useRef<BottomSheetHandle>(null);
  const [isOpen, setIsOpen] = useState(false);
  const { log } = useAnalyticsScreenContext();
  // Passed for both dismiss events: the chevron can turn as soon as closing begins, and the later
  // call merely sets false again.
  const markClosed = () => setIsOpen(false);

  // Spread buttonProps on the button and sheetProps on the sheet from the same call; otherwise the
  // button would open one sheet and show the state of another. The const assertion keeps the icon
  // names as literals, which the button's icon prop needs instead of a plain string.
  return {
    buttonProps: {
      rightIcon: isOpen ? "ChevronUpOutline" : "ChevronDownOutline",
      "aria-expanded": isOpen,
      onPress: () => {
        // State is set here because the sheet's props report only its closing, not its opening.
        setIsOpen(true);
        log({ event: AnalyticsEvent.Widget, category, action: AnalyticsAction.Open });
        sheet.current?.present();
      },
    } as const,
    sheetProps: { ref: sheet, onBeforeDismiss: markClosed, onDismiss: markClosed },
  };
};

/**
 * Puts the widget's context in front, so that the test IDs of its parts belong together.
 */
const getTestID = (part: string) => generateTestID([TestIDContext.searchWidget, part]);

/**
 * Shows the current trip type and number of travellers and lets both be changed before the search
 * starts. The caller's style comes after the card's own and can override it, for instance to move
 * the card.
 */
export const SearchWidgetForm = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const journeyType = useAppSelector(selectJourneyType);
  const { totalPax } = useAppSelector(selectPaxSelection);
  // The category names the sheet in the analytics event that is logged on opening.
  const typeOfTrip = useSheet("trip_type");
  const passengers = useSheet("passenger");
  // Picks the translation key by the total over all types: 1 takes the singular, 2 or more the
  // plural.
  const passengerUnit = t(`general:passenger_unit_${totalPax > 1 ? "plural" : "singular"}`);

  return (
    <View style={[styles.card, style]} testID={getTestID("form")}>
      <View style={styles.header}>
        <Button
          {...typeOfTrip.buttonProps}
          type="ghost"
          size="xs"
          bold={false}
          truncateText
          label={t(`general:journey_type_${journeyType}`)}
          leftIcon={journeyTypeIcons[journeyType]}
          style={styles.headerButton}
          testID={getTestID("trip_type")}
        />
        <Button
          {...passengers.buttonProps}
          type="ghost"
          size="xs"
          bold={false}
          truncateText
          label={`${totalPax} ${passengerUnit}`}
          leftIcon="UserOutline"
          style={styles.headerButton}
          testID={getTestID("passengers")}
        />
      </View>
      <Spacer size="gapL" />
      <FlightSearchButton />
      <BottomSheetWithChildren {...typeOfTrip.sheetProps}>
        <TypeOfTripBottomSheetContent />
      </BottomSheetWithChildren>
      <BottomSheetWithChildren {...passengers.sheetProps}>
        <PassengersBottomSheetContent />
      </BottomSheetWithChildren>
    </View>
  );
};

/*
 * Renders a bottom sheet with one radio row per journey type. The chosen type is read from the
 * store and a press dispatches the new one straight back, so the sheet keeps no state of its own
 * and needs no step to confirm.
 */
import { useTranslation } from "react-i18next";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { CustomBottomSheetFlatList } from "@/ui/components/BottomSheet";
import { createRadioRow } from "@/ui/components/createRadioRow";
import { DismissButton } from "@/ui/components/DismissButton";
import { ListItem } from "@/ui/components/List";
import { useBottomSheetAnalyticsLogger } from "@/ui/components/tracking";
import { JourneyTypeSelection } from "../constants";
import { selectJourneyType } from "../selectors/selectors";
import { flightSearchSlice } from "../state/flightSearchSlice";

/**
 * Object.values keeps the order in which the constant declares its keys, so ONE_WAY is the first
 * row and ROUND_TRIP the second.
 */
const journeyTypes = Object.values(JourneyTypeSelection);

/** One way or round trip; the choice holds at once. */
export const TypeOfTripBottomSheetContent = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // Also handed to the list as extraData: the data array stays the same, so this is what tells the
  // list to redraw its rows when the choice moves.
  const chosenType = useAppSelector(selectJourneyType);
  useBottomSheetAnalyticsLogger({ category: "trip_type" });

  return (
    <CustomBottomSheetFlatList
      header={t("general:trip_type")}
      data={journeyTypes}
      extraData={chosenType}
      keyExtractor={(journeyType) => journeyType}
      ListFooterComponent={<DismissButton />}
      renderItem={({ item: journeyType, index }) => (
        <ListItem
          index={index}
          item={createRadioRow({
            label: t(`general:journey_type_${journeyType}`),
            selected: journeyType === chosenType,
            onPress: () => dispatch(flightSearchSlice.actions.updateJourneyType(journeyType)),
            testID: `journey_type_select_${journeyType}`,
          })}
        />
      )}
    />
  );
};

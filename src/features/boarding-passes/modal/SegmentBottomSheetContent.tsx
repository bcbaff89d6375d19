import { isBrowser } from "@/services/platform/platform";
import { CustomBottomSheetFlatList } from "@/ui/components/BottomSheet";
import { DismissButton } from "@/ui/components/DismissButton";
import { ListItem } from "@/ui/components/List";
import { Radio } from "@/ui/components/Radio";
import { useBottomSheetAnalyticsLogger } from "@/ui/components/tracking";
import { tID } from "@/ui/design-system/testIdentifiers";
import type { BoardingPassesBySegment } from "../selection/groupBoardingPassesBySegment";
import { BoardingPassSegmentItem } from "./BoardingPassSegmentItem";

export interface SegmentChoice {
  boardingPassesBySegment: BoardingPassesBySegment;
  /** Takes the flight's key. */
  onSegmentPressed: (segmentKey: string) => void;
  selectedSegment: string | undefined;
}

export const SegmentBottomSheetContent = ({
  boardingPassesBySegment,
  onSegmentPressed,
  selectedSegment,
}: SegmentChoice) => {
  useBottomSheetAnalyticsLogger({ category: "boarding_pass_segment_selection" });

  return (
    <CustomBottomSheetFlatList
      data={[...boardingPassesBySegment]}
      extraData={selectedSegment}
      keyExtractor={([flight]) => flight}
      ListFooterComponent={<DismissButton />}
      renderItem={({ item: [flight, [first]], index }) => {
        const control = { role: "radio", "aria-checked": flight === selectedSegment } as const;
        const choose = () => onSegmentPressed(flight);
        return (
          <ListItem
            index={index}
            item={{
              ...control,
              onPress: choose,
              labelChildren: (
                <BoardingPassSegmentItem
                  departureAirportCode={first?.pass.originAirportCode}
                  arrivalAirportCode={first?.pass.destinationAirportCode}
                />
              ),
              rightChildren: (
                <Radio
                  // Screen readers find the row in the browser, but only what lies in it on phones.
                  {...(!isBrowser && { ...control, accessibilityLabel: flight })}
                  tabIndex={-1}
                  selected={flight === selectedSegment}
                  onPress={choose}
                  testID={tID(`segment_select_${flight}`)}
                />
              ),
            }}
          />
        );
      }}
    />
  );
};

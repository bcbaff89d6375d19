/*
 * Lists the flights as radio rows, one for each entry of the grouped map, and reports the key of a
 * pressed one. It holds no selection itself: the mark follows `selectedSegment`, so the parent has
 * to pass the new key back for it to move.
 */
import { useTranslation } from "react-i18next";
import { isBrowser } from "@/services/platform/platform";
import { CustomBottomSheetFlatList } from "@/ui/components/BottomSheet";
import { DismissButton } from "@/ui/components/DismissButton";
import { ListItem } from "@/ui/components/List";
import { Radio } from "@/ui/components/Radio";
import { useBottomSheetAnalyticsLogger } from "@/ui/components/tracking";
import { tID } from "@/ui/design-system/testIdentifiers";
import { type BoardingPassesBySegment, hasTwin } from "../selection/groupBoardingPassesBySegment";
import { formatPassDate } from "../selection/readPassDate";
import { BoardingPassSegmentItem } from "./BoardingPassSegmentItem";

export interface SegmentChoice {
  boardingPassesBySegment: BoardingPassesBySegment;
  /** Takes the flight's key. */
  onSegmentPressed: (segmentKey: string) => void;
  /**
   * When undefined, no row is marked.
   */
  selectedSegment: string | undefined;
}

export const SegmentBottomSheetContent = ({
  boardingPassesBySegment,
  onSegmentPressed,
  selectedSegment,
}: SegmentChoice) => {
  const { t } = useTranslation();
  useBottomSheetAnalyticsLogger({ category: "boarding_pass_segment_selection" });

  // The map is spread into an array of key and passes, which the list can index. `extraData` tells
  // the list that its rows depend on the selection as well as on the data.
  return (
    <CustomBottomSheetFlatList
      header={t("general:flight_select")}
      data={[...boardingPassesBySegment]}
      extraData={selectedSegment}
      keyExtractor={([key]) => key}
      ListFooterComponent={<DismissButton />}
      renderItem={({ item: [key, [first]], index }) => {
        // The first pass describes the flight for its whole group; the type also allows an empty
        // group, which gets no row.
        if (!first) return null;
        const { pass } = first;
        // Row and radio share this on phones, so both report the same checked state.
        const control = { role: "radio", "aria-checked": key === selectedSegment } as const;
        // Used by row and radio alike, so a press on either picks the same flight.
        const choose = () => onSegmentPressed(key);
        return (
          <ListItem
            index={index}
            item={{
              ...control,
              onPress: choose,
              labelChildren: (
                <BoardingPassSegmentItem
                  pass={pass}
                  hasTwin={hasTwin(boardingPassesBySegment, pass)}
                />
              ),
              rightChildren: (
                <Radio
                  // Screen readers find the row in the browser, but only what lies in it on phones.
                  {...(isBrowser
                    ? { tabIndex: -1 }
                    : {
                        ...control,
                        accessibilityLabel: `${pass.flight}, ${formatPassDate(pass.departureDate)}`,
                      })}
                  selected={key === selectedSegment}
                  onPress={choose}
                  testID={tID(`segment_select_${pass.flight}`)}
                />
              ),
            }}
          />
        );
      }}
    />
  );
};

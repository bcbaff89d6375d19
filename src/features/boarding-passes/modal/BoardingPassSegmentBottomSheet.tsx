/*
 * Puts the list of flights into a bottom sheet and keeps its own copy of the choice, so that a
 * pressed flight is marked before the caller's handler has run.
 */
import { type Ref, useState } from "react";
import { type BottomSheetHandle, BottomSheetWithChildren } from "@/ui/components/BottomSheet";
import { SegmentBottomSheetContent, type SegmentChoice } from "./SegmentBottomSheetContent";

interface BoardingPassSegmentBottomSheetProps extends SegmentChoice {
  segmentRef: Ref<BottomSheetHandle>;
  onClose: () => void;
}

/** Stays open after a choice, which it shows before the cards have followed. */
export const BoardingPassSegmentBottomSheet = ({
  boardingPassesBySegment,
  onClose,
  onSegmentPressed,
  segmentRef,
  selectedSegment,
}: BoardingPassSegmentBottomSheetProps) => {
  // The prop only seeds this state; later values of it show only while the map doesn't hold the
  // local key.
  const [chosenSegment = "", setChosenSegment] = useState(selectedSegment);

  const choose = (segmentKey: string) => {
    setChosenSegment(segmentKey);
    // Runs after the press has been handled, so the new mark isn't batched with the handler's own
    // updates.
    setTimeout(() => onSegmentPressed(segmentKey));
  };

  return (
    <BottomSheetWithChildren ref={segmentRef} onBeforeDismiss={onClose} onDismiss={onClose}>
      <SegmentBottomSheetContent
        boardingPassesBySegment={boardingPassesBySegment}
        onSegmentPressed={choose}
        selectedSegment={
          boardingPassesBySegment.has(chosenSegment) ? chosenSegment : selectedSegment
        }
      />
    </BottomSheetWithChildren>
  );
};

import { BottomSheetHandle, type BottomSheetHandleProps } from "@gorhom/bottom-sheet";

/** Only fingers and mice can drag it, so it isn't offered to screen readers. */
export const SheetHandle = (props: BottomSheetHandleProps) => (
  <BottomSheetHandle
    {...props}
    accessible={false}
    accessibilityRole={null}
    accessibilityLabel={null}
    accessibilityHint={null}
  />
);

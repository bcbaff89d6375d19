import { BottomSheetHandle, type BottomSheetHandleProps } from "@gorhom/bottom-sheet";

/** The library measures the whole window for it, of which the sheet may be only a part. */
const indicator = { width: "7.5%" } as const;

/** Only fingers and mice can drag it, so it isn't offered to screen readers. */
export const SheetHandle = (props: BottomSheetHandleProps) => (
  <BottomSheetHandle
    {...props}
    indicatorStyle={indicator}
    accessible={false}
    accessibilityRole={null}
    accessibilityLabel={null}
    accessibilityHint={null}
  />
);

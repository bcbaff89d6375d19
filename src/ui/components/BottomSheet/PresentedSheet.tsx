/*
 * Configures the library's modal with the app's own backdrop, background, handle and overlay, and
 * opens it on mounting. Its height follows the content up to a share of the window, beyond which a
 * list has to scroll. Closing is noticed through the animation's target index, which lets
 * `onBeforeDismiss` run before the sheet has gone.
 */
import { BottomSheetModal, type BottomSheetModalProps } from "@gorhom/bottom-sheet";
import { type ReactNode, type RefObject, useEffect } from "react";
import { useAppWindow } from "@/services/platform/appWindow";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { AppFullWindowOverlay } from "./AppFullWindowOverlay";
import { SheetBackdrop } from "./SheetBackdrop";
import { SheetBackground } from "./SheetBackground";
import { SheetContent } from "./SheetContent";
import { SheetHandle } from "./SheetHandle";

export interface PresentedSheetProps
  extends Omit<BottomSheetModalProps, "children" | "onAnimate" | "backdropComponent"> {
  children?: ReactNode;
  backdropComponent?: BottomSheetModalProps["backdropComponent"] | null;
  onBeforeDismiss?: () => void;
  onAnimate?: (fromIndex: number, toIndex: number) => void;
}

const CLOSED = -1;
/**
 * In a window 800 high the content may take up to 0.8 * 800 = 640.
 */
const GREATEST_PART_OF_WINDOW = 0.8;
const getTopInset = ({ safeAreaInsets }: StyleContext) => safeAreaInsets.top;
/**
 * Empty, since the height comes from the content; kept outside the component so that each render
 * passes the same array.
 */
const noSnapPoints: number[] = [];

/** Opens as soon as it is drawn. */
export const PresentedSheet = ({
  ref,
  children,
  backdropComponent,
  onBeforeDismiss,
  onAnimate,
  ...props
}: PresentedSheetProps & { ref: RefObject<BottomSheetModal | null> }) => {
  const window = useAppWindow();
  const topInset = useThemeAwareObject(getTopInset);

  // The first `present` of the handle finds no modal yet, because it is that call which gets this
  // component mounted. So the modal has to be opened from here.
  useEffect(() => ref.current?.present(), [ref]);

  // Props spread in the middle can replace the defaults above them, but not the backdrop and
  // `onAnimate` below, which take the caller's values into account themselves.
  return (
    <BottomSheetModal
      ref={ref}
      index={0}
      snapPoints={noSnapPoints}
      enableDynamicSizing
      maxDynamicContentSize={GREATEST_PART_OF_WINDOW * window.height}
      topInset={topInset}
      containerComponent={AppFullWindowOverlay}
      handleComponent={SheetHandle}
      backgroundComponent={SheetBackground}
      // As one element it would keep screen readers from everything inside.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      {...props}
      backdropComponent={backdropComponent || SheetBackdrop}
      onAnimate={(fromIndex, toIndex) => {
        // Opening reports -1 to 0 and is let through; closing reports 0 to -1 and calls
        // `onBeforeDismiss` first.
        if (toIndex === CLOSED) onBeforeDismiss?.();
        onAnimate?.(fromIndex, toIndex);
      }}
    >
      <SheetContent>{children}</SheetContent>
    </BottomSheetModal>
  );
};

import { BottomSheetModal, type BottomSheetModalProps } from "@gorhom/bottom-sheet";
import { type ReactNode, type Ref, useImperativeHandle, useRef } from "react";
import { useAppWindow } from "@/services/platform/appWindow";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { AppFullWindowOverlay } from "./AppFullWindowOverlay";
import { SheetBackdrop } from "./SheetBackdrop";
import { SheetBackground } from "./SheetBackground";
import { SheetContent } from "./SheetContent";
import { SheetHandle } from "./SheetHandle";

export interface BottomSheetHandle {
  present: () => void;
  dismiss: () => void;
}

export interface BottomSheetWithChildrenProps
  extends Omit<BottomSheetModalProps, "children" | "onAnimate" | "backdropComponent"> {
  ref?: Ref<BottomSheetHandle>;
  /** Mounted only while the sheet is open. */
  children?: ReactNode;
  backdropComponent?: BottomSheetModalProps["backdropComponent"] | null;
  onBeforeDismiss?: () => void;
  onAnimate?: (fromIndex: number, toIndex: number) => void;
}

const CLOSED = -1;
const GREATEST_PART_OF_WINDOW = 0.8;
const getTopInset = ({ safeAreaInsets }: StyleContext) => safeAreaInsets.top;
const noSnapPoints: number[] = [];

/** Every bottom sheet of the app: rendered once by its screen, opened and closed through its handle. */
export const BottomSheetWithChildren = ({
  ref,
  children,
  backdropComponent,
  onBeforeDismiss,
  onAnimate,
  onDismiss,
  ...props
}: BottomSheetWithChildrenProps) => {
  const sheet = useRef<BottomSheetModal>(null);
  const isOpen = useRef(false);
  const window = useAppWindow();
  const topInset = useThemeAwareObject(getTopInset);

  useImperativeHandle(ref, () => ({
    present: () => {
      isOpen.current = true;
      sheet.current?.present();
    },
    // A sheet that is dismissed before it was ever open would never open again.
    dismiss: () => {
      if (isOpen.current) sheet.current?.dismiss();
    },
  }));

  return (
    <BottomSheetModal
      ref={sheet}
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
        if (toIndex === CLOSED) onBeforeDismiss?.();
        onAnimate?.(fromIndex, toIndex);
      }}
      onDismiss={() => {
        isOpen.current = false;
        onDismiss?.();
      }}
    >
      <SheetContent>{children}</SheetContent>
    </BottomSheetModal>
  );
};
BottomSheetWithChildren.displayName = "BottomSheetWithChildren";

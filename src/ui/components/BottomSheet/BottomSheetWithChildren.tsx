import type { BottomSheetModal } from "@gorhom/bottom-sheet";
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { PresentedSheet, type PresentedSheetProps } from "./PresentedSheet";
import { SheetPortal } from "./SheetPortal";

export interface BottomSheetHandle {
  present: () => void;
  dismiss: () => void;
}

export interface BottomSheetWithChildrenProps extends PresentedSheetProps {
  ref?: Ref<BottomSheetHandle>;
}

/**
 * Every bottom sheet of the app: rendered once by its screen, opened and closed through its handle. Its
 * children are mounted only while it is open, with the contexts of the `SheetHost`, not of the screen.
 */
export const BottomSheetWithChildren = ({
  ref,
  onDismiss,
  ...props
}: BottomSheetWithChildrenProps) => {
  const sheet = useRef<BottomSheetModal>(null);
  const isOpen = useRef(false);
  const [isWanted, setIsWanted] = useState(false);

  useImperativeHandle(ref, () => ({
    present: () => {
      isOpen.current = true;
      setIsWanted(true);
      sheet.current?.present();
    },
    dismiss: () => {
      // Dismissed by its own `onDismiss`, the sheet would be closed a second time.
      if (sheet.current && isOpen.current) sheet.current.dismiss();
      else setIsWanted(false);
    },
  }));

  return (
    isWanted && (
      <SheetPortal>
        <PresentedSheet
          {...props}
          ref={sheet}
          onDismiss={() => {
            isOpen.current = false;
            setIsWanted(false);
            onDismiss?.();
          }}
        />
      </SheetPortal>
    )
  );
};

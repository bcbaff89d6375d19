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
  const [isWanted, setIsWanted] = useState(false);

  useImperativeHandle(ref, () => ({
    present: () => {
      setIsWanted(true);
      sheet.current?.present();
    },
    dismiss: () => {
      if (sheet.current) sheet.current.dismiss();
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
            setIsWanted(false);
            onDismiss?.();
          }}
        />
      </SheetPortal>
    )
  );
};

/*
 * Replaces the bottom sheet's modal and hook in tests by plain React state. A ref presents the
 * sheet; the ref or the context's `close` ends it, through the same function, so callbacks fire
 * alike.
 */
import type { BottomSheetModalProps } from "@gorhom/bottom-sheet";
import {
  createContext,
  type ReactNode,
  type Ref,
  useContext,
  useImperativeHandle,
  useState,
} from "react";

interface SheetProps extends Pick<BottomSheetModalProps, "index" | "onAnimate" | "onDismiss"> {
  ref?: Ref<{ present: () => void; dismiss: () => void }>;
  children?: ReactNode;
}

const CLOSED = -1;
/**
 * Outside a sheet `close` does nothing.
 */
const SheetContext = createContext({ close: () => {} });

/** Opens and closes as the real one does, only at once. */
export const BottomSheetModal = ({
  ref,
  children,
  index = 0,
  onAnimate,
  onDismiss,
}: SheetProps) => {
  const [isOpen, setIsOpen] = useState(false);

  const present = () => {
    setIsOpen(true);
    onAnimate?.(CLOSED, index, 0, 0);
  };
  const close = () => {
    onAnimate?.(index, CLOSED, 0, 0);
    setIsOpen(false);
    onDismiss?.();
  };
  useImperativeHandle(ref, () => ({ present, dismiss: close }));

  // A closed sheet unmounts its children, so their state starts afresh next time.
  return isOpen && <SheetContext value={{ close }}>{children}</SheetContext>;
};

export const useBottomSheet = () => useContext(SheetContext);

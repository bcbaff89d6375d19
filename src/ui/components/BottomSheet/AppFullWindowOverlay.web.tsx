import { useBottomSheetModal } from "@gorhom/bottom-sheet";
import {
  type ComponentRef,
  type KeyboardEvent,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import { StyleSheet, View } from "react-native";
import { catchBackButton } from "@/services/platform/backButton";
import type * as phone from "./AppFullWindowOverlay";
import { dimBrowserBar } from "./dimBrowserBar";
import { keepFocusInside } from "./keepFocusInside";
import { undoHiddenScrolling } from "./undoHiddenScrolling";

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: "box-none", outlineWidth: 0 },
});

/** Makes a sheet the dialog that it looks like: with the keyboard's focus inside, closed by Escape. */
export const AppFullWindowOverlay: typeof phone.AppFullWindowOverlay = ({ children }) => {
  const layer = useRef<ComponentRef<typeof View>>(null);
  const { dismiss } = useBottomSheetModal();
  // Read before the sheet is in the page, since its content may take the focus at once.
  const [opener] = useState(() => document.activeElement);

  useLayoutEffect(() => undoHiddenScrolling(layer.current as unknown as HTMLElement), []);
  useEffect(() => keepFocusInside(layer.current as unknown as HTMLElement, opener), [opener]);
  useEffect(() => catchBackButton(dismiss), [dismiss]);
  useEffect(dimBrowserBar, []);

  const browserProps: object = {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== "Escape" || event.defaultPrevented) return;
      event.stopPropagation();
      dismiss();
    },
  };
  return (
    <View {...browserProps} ref={layer} role="dialog" aria-modal tabIndex={-1} style={styles.layer}>
      {children}
    </View>
  );
};

import { useBottomSheetModal } from "@gorhom/bottom-sheet";
import { type ComponentRef, useEffect, useId, useLayoutEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { catchBackButton } from "@/services/platform/backButton";
import { nameByHeading } from "../accessibility/nameByHeading";
import type * as phone from "./AppFullWindowOverlay";
import { closeOnEscape } from "./closeOnEscape";
import { dimBrowserBar } from "./dimBrowserBar";
import { keepFocusInside } from "./keepFocusInside";
import { undoHiddenScrolling } from "./undoHiddenScrolling";

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: "box-none", outlineWidth: 0 },
});

/** Makes a sheet the dialog that it looks like: with the keyboard's focus inside, closed by Escape. */
export const AppFullWindowOverlay: typeof phone.AppFullWindowOverlay = ({ children }) => {
  const layer = useRef<ComponentRef<typeof View>>(null);
  const getElement = () => layer.current as unknown as HTMLElement;
  const headingID = useId();
  const { dismiss } = useBottomSheetModal();
  // Read before the sheet is in the page, since its content may take the focus at once.
  const [opener] = useState(() => document.activeElement);

  // biome-ignore-start lint/correctness/useExhaustiveDependencies: the element stays the same
  useLayoutEffect(() => undoHiddenScrolling(getElement()), []);
  useLayoutEffect(() => nameByHeading(getElement(), headingID), [headingID]);
  useEffect(() => keepFocusInside(getElement(), opener), [opener]);
  useEffect(() => closeOnEscape(getElement(), dismiss), [dismiss]);
  // biome-ignore-end lint/correctness/useExhaustiveDependencies: the element stays the same
  useEffect(() => catchBackButton(dismiss), [dismiss]);
  useEffect(dimBrowserBar, []);

  return (
    <View ref={layer} role="dialog" aria-modal tabIndex={-1} style={styles.layer}>
      {children}
    </View>
  );
};

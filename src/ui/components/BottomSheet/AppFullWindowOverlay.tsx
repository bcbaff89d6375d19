import { useBottomSheetModal } from "@gorhom/bottom-sheet";
import { type PropsWithChildren, useEffect } from "react";
import { StyleSheet } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { FullWindowOverlay } from "react-native-screens";
import { catchBackButton } from "@/services/platform/backButton";
import { isIOS } from "@/services/platform/platform";

const styles = StyleSheet.create({
  // On iOS a closing sheet lets touches through. Android's own root view takes them until it is gone.
  layer: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" },
});

/** Draws a sheet above everything else; on iOS that takes a layer of its own. */
export const AppFullWindowOverlay = ({ children }: PropsWithChildren) => {
  const { dismiss } = useBottomSheetModal();

  useEffect(() => catchBackButton(dismiss), [dismiss]);

  const layer = <GestureHandlerRootView style={styles.layer}>{children}</GestureHandlerRootView>;
  return isIOS ? <FullWindowOverlay>{layer}</FullWindowOverlay> : layer;
};

import { useBottomSheetModal } from "@gorhom/bottom-sheet";
import { type PropsWithChildren, useEffect } from "react";
import { StyleSheet } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { catchBackButton } from "@/services/platform/backButton";
import { ScreenCover } from "../ScreenCover";

const styles = StyleSheet.create({
  // On iOS a closing sheet lets touches through. Android's own root view takes them until it is gone.
  layer: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" },
});

/** Draws a sheet above everything else. */
export const AppFullWindowOverlay = ({ children }: PropsWithChildren) => {
  const { dismiss } = useBottomSheetModal();

  useEffect(() => catchBackButton(dismiss), [dismiss]);

  return (
    <ScreenCover>
      <GestureHandlerRootView style={styles.layer}>{children}</GestureHandlerRootView>
    </ScreenCover>
  );
};

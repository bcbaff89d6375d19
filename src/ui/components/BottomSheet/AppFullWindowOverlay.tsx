import { useBottomSheetModal } from "@gorhom/bottom-sheet";
import { type PropsWithChildren, useEffect } from "react";
import { FullWindowOverlay } from "react-native-screens";
import { catchBackButton } from "@/services/platform/backButton";
import { isIOS } from "@/services/platform/platform";

/** Draws a sheet above everything else; on iOS that takes a layer of its own. */
export const AppFullWindowOverlay = ({ children }: PropsWithChildren) => {
  const { dismiss } = useBottomSheetModal();

  useEffect(() => catchBackButton(dismiss), [dismiss]);

  return isIOS ? <FullWindowOverlay>{children}</FullWindowOverlay> : children;
};

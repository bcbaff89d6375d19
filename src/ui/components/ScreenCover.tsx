import type { PropsWithChildren } from "react";
import { FullWindowOverlay } from "react-native-screens";
import { isIOS } from "@/services/platform/platform";

interface ScreenCoverProps {
  /** Keeps screen readers from what lies below. */
  isModal?: boolean;
}

/** Lies above the modal screens as well, which iOS draws in front of everything else of the app. */
export const ScreenCover = ({ isModal = true, children }: PropsWithChildren<ScreenCoverProps>) =>
  isIOS ? (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>
      {children}
    </FullWindowOverlay>
  ) : (
    children
  );

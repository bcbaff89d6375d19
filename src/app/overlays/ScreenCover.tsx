import type { PropsWithChildren } from "react";
import { FullWindowOverlay } from "react-native-screens";
import { isIOS } from "@/services/platform/platform";

/** Lies above the modal screens as well, which iOS draws in front of everything else of the app. */
export const ScreenCover = ({ children }: PropsWithChildren) =>
  isIOS ? <FullWindowOverlay>{children}</FullWindowOverlay> : children;

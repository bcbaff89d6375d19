import type { PropsWithChildren } from "react";
import { View } from "react-native";
import { isIOS } from "@/services/platform/platform";
import { CoveringWindow } from "@/ui/components/CoveringWindow";
import { ScreenCover } from "./ScreenCover";

const stay = () => {};
const fillWindow = { flex: 1 };

/** Keeps touches, keys and screen readers from what lies below; the back button doesn't close it. */
export const AlertWindow = ({ label, children }: PropsWithChildren<{ label: string }>) =>
  // iOS shows only one window of the other kind at a time, which the loading overlay may need.
  isIOS ? (
    <ScreenCover>
      <View accessibilityViewIsModal style={fillWindow}>
        {children}
      </View>
    </ScreenCover>
  ) : (
    <CoveringWindow label={label} onBack={stay}>
      {children}
    </CoveringWindow>
  );

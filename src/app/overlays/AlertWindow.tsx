import { type PropsWithChildren, useEffect } from "react";
import { Modal, View } from "react-native";
import { catchBackButton } from "@/services/platform/backButton";
import { isIOS } from "@/services/platform/platform";
import { ScreenCover } from "./ScreenCover";

const stay = () => {};
const fillWindow = { flex: 1 };

/** Keeps touches, keys and screen readers from what lies below; the back button doesn't close it. */
export const AlertWindow = ({ label, children }: PropsWithChildren<{ label: string }>) => {
  useEffect(() => catchBackButton(stay), []);

  // iOS shows only one window of this kind at a time, which the loading overlay may need.
  if (isIOS) {
    return (
      <ScreenCover>
        <View accessibilityViewIsModal style={fillWindow}>
          {children}
        </View>
      </ScreenCover>
    );
  }
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={stay}
      aria-label={label}
    >
      {children}
    </Modal>
  );
};

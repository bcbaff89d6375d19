import { useEffect } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import type * as android from "./CoveringWindow";
import { ScreenCover } from "./ScreenCover";

const styles = StyleSheet.create({ holder: { position: "absolute" }, window: { flex: 1 } });

const keepTouches = () => true;

/**
 * Of React Native's modals iOS shows one at a time: it drops a second one for good, and closes the first
 * when a modal screen comes or goes. Of these windows, any number can stand at once.
 */
export const CoveringWindow: typeof android.CoveringWindow = ({ onBack, children }) => {
  // It would stay above the window.
  useEffect(() => Keyboard.dismiss(), []);

  return (
    // Outside the window, since iOS doesn't scroll within a view that holds the touch.
    <View style={styles.holder} onStartShouldSetResponder={keepTouches}>
      <ScreenCover>
        {/* React Native would collapse a view that it takes for mere layout, and drop the gesture. */}
        <View collapsable={false} style={styles.window} onAccessibilityEscape={onBack}>
          {children}
        </View>
      </ScreenCover>
    </View>
  );
};

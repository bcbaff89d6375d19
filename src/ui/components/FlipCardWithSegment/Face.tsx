/*
 * Draws one side of a turning card. The angle is shared by both sides and each adds its own fixed
 * turn, so one animated value moves them together. Which side counts as shown is told separately
 * by isShown, and decides layout, touch and accessibility.
 */
import type { PropsWithChildren } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { conceal } from "../accessibility";

interface FaceProps {
  angle: SharedValue<number>;
  /** How far the face is turned away from the front. */
  turn?: number;
  isShown?: boolean;
  /**
   * Comes last in the style list, so a transform given here would replace the rotation.
   */
  style?: StyleProp<ViewStyle>;
}

const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    face: {
      width: "100%",
      padding: spacing.gapL,
      borderBottomLeftRadius: spacing.gapS,
      borderBottomRightRadius: spacing.gapS,
      backfaceVisibility: "hidden",
    },
    // Only the shown face gives the card its height.
    shown: { zIndex: 1 },
    hidden: { position: "absolute", top: 0, left: 0, pointerEvents: "none" },
  });

export const Face = ({
  angle,
  turn = 0,
  isShown = true,
  style,
  children,
}: PropsWithChildren<FaceProps>) => {
  const styles = useThemeAwareObject(createStyles);
  // At an angle of 180 a face with turn 0 stands at 180 degrees and its hidden backface makes it
  // vanish, while one with turn 180 stands at 360 and faces the viewer.
  const rotation = useAnimatedStyle(() => ({
    transform: [{ perspective: 1000 }, { rotateY: `${angle.value + turn}deg` }],
  }));

  return (
    <Animated.View
      {...conceal(!isShown)}
      accessibilityState={isShown ? { selected: true } : { disabled: true }}
      style={[styles.face, isShown ? styles.shown : styles.hidden, rotation, style]}
    >
      {children}
    </Animated.View>
  );
};

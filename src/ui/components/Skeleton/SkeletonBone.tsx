/*
 * Renders a clipped block with a gradient layer that the shared progress value pushes from left to
 * right. Bones under one provider read the same value and so move in step. Without a provider
 * above it, a bone throws while rendering.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { convertColorToExtendedHexWithAlpha } from "@/common/convertColorToExtendedHexWithAlpha";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { useSkeletonBoneAnimation } from "./SkeletonBoneAnimationContext";

interface SkeletonBoneProps {
  /**
   * Gives size and place; background, overflow and corner radius are set after it and win.
   */
  style?: StyleProp<ViewStyle>;
  type?: "normal" | "small";
  testID?: string;
}

const createStyles = ({ colors: { background } }: StyleContext) => {
  const light = convertColorToExtendedHexWithAlpha(background.primary, 0.5);
  // The base colour at both ends lets the band fade into the block without a visible edge.
  const colors = [background.tertiary, light, background.tertiary].join(", ");
  return StyleSheet.create({
    bone: { overflow: "hidden", backgroundColor: background.tertiary },
    light: { flex: 1, backgroundImage: `linear-gradient(to right, ${colors})` },
  });
};

/** A grey block in place of what is still loading, with a light that sweeps over it. */
export const SkeletonBone = ({ style, type = "normal", testID }: SkeletonBoneProps) => {
  const { progress } = useSkeletonBoneAnimation();
  const styles = useThemeAwareObject(createStyles);
  // Percentages refer to the layer's own width: -1 puts it just left of the block, 0 covers it,
  // and 1.5 is half a width past the right edge.
  const movement = useAnimatedStyle(() => ({
    transform: [{ translateX: `${progress.value * 100}%` }],
  }));

  return (
    <View
      accessible
      testID={testID}
      style={[style, styles.bone, { borderRadius: type === "small" ? 4 : 6 }]}
    >
      <Animated.View style={[styles.light, movement]} />
    </View>
  );
};

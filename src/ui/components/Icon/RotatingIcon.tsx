import { useEffect } from "react";
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";
import { GlyphIcon, type GlyphIconProps } from "./GlyphIcon";

const AnimatedGlyphIcon = Animated.createAnimatedComponent(GlyphIcon);

/** The turn shows that something is going on, so it goes on with reduced motion too. */
const reduceMotion = ReduceMotion.Never;
const turn = { duration: 3500, easing: Easing.linear, reduceMotion };

/** Turns counter-clockwise while `isRotating` is set, else stands upright. */
export const RotatingIcon = ({
  isRotating,
  style,
  ...props
}: GlyphIconProps & { isRotating: boolean }) => {
  const progress = useSharedValue(0);

  useEffect(() => {
    if (!isRotating) return;
    progress.value = withRepeat(withTiming(1, turn), -1, false, undefined, reduceMotion);
    return () => {
      cancelAnimation(progress);
      progress.value = 0;
    };
  }, [isRotating, progress]);

  const rotation = useAnimatedStyle(() => ({
    transform: [{ rotate: `${360 * (1 - progress.value)}deg` }],
  }));

  return <AnimatedGlyphIcon {...props} style={[rotation, style]} />;
};

import { Easing, ReduceMotion } from "react-native-reanimated";

/** A movement that starts and ends gently, also on devices that ask for reduced motion. */
export const getEasedTiming = (duration: number) => ({
  duration,
  easing: Easing.inOut(Easing.ease),
  reduceMotion: ReduceMotion.Never,
});

import { Extrapolation, interpolate } from "react-native-reanimated";

export const BIN_WIDTH = 50;

/** How the bin follows the row, which has been dragged by `translation` (negative to the left). */
export const getBinAppearance = (translation: number) => {
  "worklet";
  const dragged = [-BIN_WIDTH, 0];
  return {
    opacity: interpolate(translation, dragged, [1, 0], Extrapolation.CLAMP),
    transform: [{ translateX: interpolate(translation, dragged, [0, 80], Extrapolation.CLAMP) }],
  };
};

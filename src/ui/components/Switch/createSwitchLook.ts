/*
 * Holds the measures and colours of the switch for each platform. Each pair gives the two ends
 * between which useSwitchAnimation moves, so index 0 must stay the off state and index 1 the on
 * state.
 */
import { selectByPlatform } from "@/services/platform/platform";
import type { StyleContext } from "@/ui/design-system/theme";
import { Primitives } from "@/ui/design-system/tokens";

interface SwitchLook {
  width: number;
  height: number;
  borderColor: string;
  /** The value while off and the one while on. */
  thumbSize: [number, number];
  /**
   * Counted from the inside of the border: on Android the thumb when off begins at 2 + 6 = 8. On
   * iOS, 22 + 27 = 49 leaves 2 of the 51 free, the same as on the left when off.
   */
  thumbMargin: [number, number];
  borderWidth: [number, number];
  trackColor: [string, string];
  thumbColor: [string, string];
  /** Whether the track's colour changes as the thumb moves, or at once. */
  fadesTrack: boolean;
}

export const createSwitchLook = ({ colors: { background, content } }: StyleContext): SwitchLook => {
  const { brand2 } = Primitives.color.brand;
  return selectByPlatform<SwitchLook>({
    ios: {
      width: 51,
      height: 31,
      borderColor: content.tertiary,
      thumbSize: [27, 27],
      thumbMargin: [2, 22],
      borderWidth: [0, 0],
      trackColor: [background.secondary, brand2],
      thumbColor: [content.inversePrimary, content.inversePrimary],
      fadesTrack: false,
    },
    android: {
      width: 52,
      height: 32,
      borderColor: content.tertiary,
      thumbSize: [16, 24],
      thumbMargin: [6, 23],
      borderWidth: [2, 0],
      trackColor: [content.inversePrimary, brand2],
      thumbColor: [content.tertiary, content.inversePrimary],
      fadesTrack: true,
    },
  });
};

/*
 * Describes one shadow in the terms of each platform. Browsers are served within the Android
 * branch, where opacity is worked into the colour because boxShadow has no separate value for it.
 */
import type { ViewStyle } from "react-native";
import { convertColorToExtendedHexWithAlpha } from "@/common/convertColorToExtendedHexWithAlpha";
import { isBrowser, selectByPlatform } from "@/services/platform/platform";

/**
 * Native Android uses none of these values, only a fixed elevation.
 */
interface Shadow {
  color: string;
  opacity: number;
  offset: number;
  /**
   * Doubled for the blur in browsers: a radius of 8 becomes 16px.
   */
  radius: number;
}

/** Lifts a surface off the page. Android draws its own shadow, which browsers don't know. */
export const createSurfaceShadow = ({ color, opacity, offset, radius }: Shadow): ViewStyle =>
  selectByPlatform<ViewStyle>({
    ios: {
      shadowColor: color,
      shadowOffset: { width: 0, height: offset },
      shadowOpacity: opacity,
      shadowRadius: radius,
    },
    android: isBrowser
      ? {
          boxShadow: `0 ${offset}px ${2 * radius}px ${convertColorToExtendedHexWithAlpha(color, opacity)}`,
        }
      : { elevation: 5 },
  });

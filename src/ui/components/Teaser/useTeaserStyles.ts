import { useMemo } from "react";
import { StyleSheet } from "react-native";
import { useAppWindow } from "@/services/platform/appWindow";
import { selectByPlatform } from "@/services/platform/platform";
import { ACTIVE_OPACITY } from "@/ui/design-system/pressable";
import { type Theme, useTheme } from "@/ui/design-system/theme";
import { createSurfaceShadow } from "../createSurfaceShadow";

const BORDER_WIDTH = selectByPlatform({ ios: 2, android: 1 });
const MIN_WIDTH = 140;
const MIN_PICTURE_HEIGHT = 120;

/** The width of the screen that sizes are drawn for. */
const REFERENCE_WIDTH = 350;

/** Grows and shrinks a size with the screen; `factor` tells which fraction of the change applies. */
export const scaleToScreen = (size: number, screenWidth: number, factor = 1) =>
  size + factor * ((size * screenWidth) / REFERENCE_WIDTH - size);

const createStyles = ({ colors: { background }, spacing }: Theme, screenWidth: number) => {
  const scale = (size: number) => Math.max(size, scaleToScreen(size, screenWidth, 0.7));
  return StyleSheet.create({
    card: { width: scale(MIN_WIDTH), gap: spacing.gapS },
    pressed: { opacity: ACTIVE_OPACITY },
    frame: {
      height: scale(MIN_PICTURE_HEIGHT),
      borderRadius: spacing.radiusL,
      borderWidth: BORDER_WIDTH,
      borderColor: background.tertiary,
      backgroundColor: background.tertiary,
      ...createSurfaceShadow({
        color: background.inversePrimary,
        opacity: 0.12,
        offset: scaleToScreen(5, screenWidth),
        radius: scaleToScreen(8, screenWidth),
      }),
    },
    // Clipped by itself: a frame that clips would lose its shadow.
    picture: { flex: 1, borderRadius: spacing.radiusL - BORDER_WIDTH },
    foot: { flexDirection: "row", alignItems: "flex-end", gap: spacing.gapL },
    texts: { flex: 1, gap: spacing.gapXs },
  });
};

/** The sizes follow the upright screen, so that the card stays a card on wide ones. */
export const useTeaserStyles = () => {
  const { theme } = useTheme();
  const { width, height } = useAppWindow();
  const screenWidth = Math.min(width, height);
  return useMemo(() => createStyles(theme, screenWidth), [theme, screenWidth]);
};

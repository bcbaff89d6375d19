/*
 * Lays a translucent black layer over its whole parent and centres a full-width band with one
 * message in it. The colours come from the theme, and `type` picks the look of band and text
 * together.
 */
import { StyleSheet, View } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { Text } from "./Text";

interface OverlayBannerProps {
  type?: "error" | "default";
  message: string;
  /** For a card with rounded corners. */
  rounded?: boolean;
}

/**
 * The cover takes a radius of its own for rounded parents. `errorBand` holds nothing but a colour
 * and has to follow `band` in the style list to win.
 */
const createStyles = ({ colors: { content }, spacing }: StyleContext) =>
  StyleSheet.create({
    cover: {
      ...StyleSheet.absoluteFill,
      zIndex: 3,
      justifyContent: "center",
      backgroundColor: "rgba(0, 0, 0, 0.75)",
      pointerEvents: "none",
    },
    rounded: { borderRadius: spacing.radiusS },
    band: { width: "100%", padding: spacing.gapS, backgroundColor: content.inversePrimary },
    errorBand: { backgroundColor: content.negative },
  });

/** Darkens the card around it and says why. What lies below can still be pressed. */
export const OverlayBanner = ({ type, message, rounded }: OverlayBannerProps) => {
  const styles = useThemeAwareObject(createStyles);
  // A missing `type` counts as "default".
  const isError = type === "error";

  return (
    <View style={[styles.cover, rounded && styles.rounded]}>
      <View style={[styles.band, isError && styles.errorBand]}>
        <Text center status={isError ? "inverted" : "regular"} {...textLooks.heading}>
          {message}
        </Text>
      </View>
    </View>
  );
};

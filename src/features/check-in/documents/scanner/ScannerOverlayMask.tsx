import { StyleSheet, View } from "react-native";
import { Text } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";

interface ScannerOverlayMaskProps {
  scanAreaHeight: number;
  scanAreaWidth: number;
  screenWidth: number;
  hintText?: string;
}

const createStyles = ({ colors: { content }, spacing }: StyleContext) => {
  const dimmed = { backgroundColor: content.primary };
  return StyleSheet.create({
    mask: { ...StyleSheet.absoluteFill, opacity: 0.8 },
    dimmed: { ...dimmed, flex: 1 },
    band: { alignItems: "center", justifyContent: "center", overflow: "hidden" },
    frame: { flexShrink: 0, borderColor: content.primary },
    hint: { alignItems: "center", paddingTop: spacing.gapXl },
    hintText: { width: "90%" },
  });
};

/** Leaves only the scan window clear, in the middle, where the camera's picture is read. */
export const ScannerOverlayMask = ({
  scanAreaHeight,
  scanAreaWidth,
  screenWidth,
  hintText,
}: ScannerOverlayMaskProps) => {
  const styles = useThemeAwareObject(createStyles);
  const radius = useThemeAwareObject(({ spacing }: StyleContext) => spacing.radiusL);

  return (
    <View style={styles.mask} pointerEvents="none">
      <View style={styles.dimmed} />
      <View style={[styles.band, { height: scanAreaHeight }]}>
        {/* Its border reaches far beyond the band, so that of its corners only the inner ones show. */}
        <View
          style={[
            styles.frame,
            {
              width: scanAreaWidth + 2 * screenWidth,
              height: scanAreaHeight + 2 * screenWidth,
              borderWidth: screenWidth,
              borderRadius: screenWidth + radius,
            },
          ]}
        />
      </View>
      <View style={styles.dimmed}>
        {hintText !== undefined && (
          <View style={styles.hint}>
            <Text center status="inverted" {...textLooks.body} style={styles.hintText}>
              {hintText}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
};

/*
 * Draws the time left until departure as two numbers with their units, parted by a thin line, on
 * the dark strip over a picture. It keeps no clock: the numbers change when the parent renders it
 * with a new duration.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Text } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { type DurationUntilNextDeparture, describeCountdown } from "./describeCountdown";
import { ImageOverlay } from "./ImageOverlay";

/**
 * Equal flex keeps the line in the middle however wide the numbers are. The overlay's row centres
 * its children, so the line needs its own stretch to get any height.
 */
const createStyles = ({ colors: { content } }: StyleContext) =>
  StyleSheet.create({
    column: { flex: 1, alignItems: "center" },
    line: { width: 2, alignSelf: "stretch", backgroundColor: content.inversePrimary },
  });

const CountdownColumn = ({ value, unit }: { value: number; unit: string }) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);

  return (
    <View style={styles.column}>
      <Text status="inverted" {...textLooks.title}>
        {value}
      </Text>
      <Text status="inverted" {...textLooks.strongDetail}>
        {t(unit)}
      </Text>
    </View>
  );
};

export const CountdownComponent = ({ duration }: { duration: DurationUntilNextDeparture }) => {
  const styles = useThemeAwareObject(createStyles);
  const [major, minor] = describeCountdown(duration);

  return (
    <ImageOverlay>
      <CountdownColumn {...major} />
      <View style={styles.line} />
      <CountdownColumn {...minor} />
    </ImageOverlay>
  );
};

/*
 * Draws one feature toggle as a row of texts and a switch. The texts come from the fixed toggle
 * table and the value from the toggle hook, whose setter the switch calls directly.
 */
import { StyleSheet, View } from "react-native";
import { FEATURE_TOGGLES, type FeatureToggleKey, useFeatureToggle } from "@/config/featureToggles";
import { PlatformSwitch } from "@/ui/components/Switch";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    padding: Tokens.spacing.gapL,
    borderBottomWidth: 1,
    borderBottomColor: "lightgrey",
  },
  texts: { flex: 1, marginRight: Tokens.spacing.gapL },
});

export const FeatureToggle = ({ toggleKey }: { toggleKey: FeatureToggleKey }) => {
  // The hook returns a pair in the manner of useState, so a flipped switch needs no further
  // handler.
  const [value, setValue] = useFeatureToggle(toggleKey);
  // A missing or empty description leaves out the second line of text. The key stands in brackets
  // behind the title.
  const { title, description } = FEATURE_TOGGLES[toggleKey];

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text {...textLooks.strong}>{`${title} (${toggleKey})`}</Text>
        {description ? <Text {...textLooks.note}>{description}</Text> : null}
      </View>
      <PlatformSwitch value={value} onValueChange={setValue} accessibilityLabel={title} />
    </View>
  );
};

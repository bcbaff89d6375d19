/*
 * Draws one service as a name and description beside a switch. It holds no state: the switch shows
 * the value it is given and reports a change to the caller, who must pass the new value back.
 */
import { StyleSheet, View } from "react-native";
import type { BannerSettings } from "@/services/platform/consent";
import { Tokens } from "@/ui/design-system/tokens";
import { Switch } from "../Switch";
import { Text } from "../Text";
import { createLayerStyles } from "./createLayerStyles";

interface ServiceChoiceProps {
  name: string;
  description: string;
  settings: BannerSettings;
  value: boolean;
  onValueChange: (value: boolean) => void;
}

/**
 * The texts take the width that is left and wrap within it, so a long description doesn't push the
 * switch out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Tokens.spacing.gapL },
  texts: { flex: 1, gap: Tokens.spacing.gapXs },
});

export const ServiceChoice = ({
  name,
  description,
  settings,
  value,
  onValueChange,
}: ServiceChoiceProps) => {
  const layerStyles = createLayerStyles(settings);

  // The switch carries both texts itself, so a screen reader that lands on it says what it is for.
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={layerStyles.boldText}>{name}</Text>
        <Text style={layerStyles.text}>{description}</Text>
      </View>
      <Switch
        value={value}
        onValueChange={onValueChange}
        accessibilityLabel={name}
        accessibilityHint={description}
      />
    </View>
  );
};

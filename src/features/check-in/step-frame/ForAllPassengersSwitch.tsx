/*
 * Shows a text beside a switch in one row. It keeps no state of its own: the caller passes the
 * value in and has to change it when onToggle reports the new one.
 */
import { StyleSheet, View } from "react-native";
import { PlatformSwitch } from "@/ui/components/Switch";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";

interface ForAllPassengersSwitchProps {
  /**
   * Shown and read out: the visible text is hidden from screen readers, and the switch carries it
   * as its label with "(optional)" added.
   */
  text: string;
  isForAllPassengers: boolean;
  onToggle: (isForAllPassengers: boolean) => void;
  disabled?: boolean;
  /**
   * Goes to the row as it is, and the IDs of the text and the switch are built from it.
   */
  testID?: string;
}

const { gapM, gapS } = Tokens.spacing;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: gapM,
    marginTop: gapS,
  },
  text: { flex: 1 },
});

/** Gives what was entered for one passenger to everybody. */
export const ForAllPassengersSwitch = ({
  text,
  isForAllPassengers,
  onToggle,
  disabled = false,
  testID,
}: ForAllPassengersSwitchProps) => (
  <View style={styles.row} testID={testID}>
    <Text
      {...textLooks.body}
      aria-hidden
      style={styles.text}
      testID={generateTestID([testID, "text"])}
    >
      {text}
    </Text>
    <PlatformSwitch
      value={isForAllPassengers}
      onValueChange={onToggle}
      disabled={disabled}
      accessibilityLabel={`${text} (optional)`}
      accessibilityState={{ selected: isForAllPassengers }}
      testID={generateTestID([testID, "switch"])}
    />
  </View>
);

/*
 * Stacks an illustration above a label in a centred column. The label arrives as finished text,
 * and the passenger type only decides which of two drawings stands over it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { PaxTypeId } from "@/services/backend/cart/enumerations";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import Adult from "@/ui/illustrations/Adult";
import ChildAndInfant from "@/ui/illustrations/ChildAndInfant";

interface PassengerTypeDisplayProps {
  passengerType: PaxTypeId;
  passengerTypeLabel: string;
  /**
   * Follows the column's own style in the array, so it wins where both set the same property.
   */
  styles?: StyleProp<ViewStyle>;
  testID?: string;
}

const { column } = StyleSheet.create({
  column: { alignItems: "center", gap: Tokens.spacing.gapS, marginBottom: Tokens.spacing.gapM },
});

/** Shows at a glance whether a grown-up or a child is asked about. */
export const PassengerTypeDisplay = ({
  passengerType,
  passengerTypeLabel,
  styles,
  testID,
}: PassengerTypeDisplayProps) => {
  // Child and infant share one drawing. The other types, ADOLESCENT among them, get the adult one.
  const isYoung = passengerType === PaxTypeId.CHILD || passengerType === PaxTypeId.INFANT;
  const Drawing = isYoung ? ChildAndInfant : Adult;

  return (
    <View style={[column, styles]} testID={generateTestID([testID, "container"])}>
      <View aria-hidden testID={generateTestID([testID, "icon"])}>
        <Drawing />
      </View>
      <Text {...textLooks.strong} testID={generateTestID([testID, "label"])}>
        {passengerTypeLabel}
      </Text>
    </View>
  );
};

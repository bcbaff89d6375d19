/*
 * Shows one passenger with the infants who travel along, and a switch that selects them together.
 * The row keeps no state: the switch shows what the passenger record says and reports a change
 * through onToggle, and the parent passes the new value back down. The visible names are hidden
 * from screen readers, because the label of the switch contains them along with position and
 * state.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { AnalyticsParam } from "@/services/platform/analytics";
import { SwitchWithTracking } from "@/ui/components/Switch";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Primitives, Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import { formatPaxName } from "../passengers/passengerRules";
import { PassengerItemContainer } from "./PassengerItemContainer";
import type { PassengerRow } from "./passengerRows";

interface PassengerItemProps {
  passenger: PassengerRow;
  /**
   * Gets the ID of the passenger alone, not those of the infants, and the new value.
   */
  onToggle: (paxId: string, isSelected: boolean) => void;
  disabled: boolean;
  /**
   * Counts from 0; the spoken label adds 1.
   */
  index: number;
  passengersLength: number;
  testID: string;
}

const styles = StyleSheet.create({
  texts: { flex: 1, marginRight: Tokens.spacing.gapM },
  checkedIn: { color: Primitives.color.functional.positive5 },
});

/** The switch tells screen readers the names. */
const Name = ({ text, testID }: { text: string; testID?: string }) => (
  <Text aria-hidden testID={testID} {...textLooks.body} numberOfLines={1}>
    {text}
  </Text>
);

export const PassengerItem = ({
  passenger,
  onToggle,
  disabled,
  index,
  passengersLength,
  testID,
}: PassengerItemProps) => {
  const { t } = useTranslation(["oci", "accessibility"]);
  // Passengers without infants may lack the field, and the empty default lets the code below treat
  // both alike.
  const { id, selected, isCheckedIn, infants = [] } = passenger;
  const createPartID = (part: string) => generateTestID([testID, "passenger", index, part]);

  // With one infant this gives both names joined by " + ", without infants just the passenger's.
  const paxName = [passenger, ...infants].map(formatPaxName).join(" + ");
  // The state is part of the label, so the label changes with each toggle.
  const label = [
    t("accessibility:passenger_selection.item", {
      paxName,
      index: index + 1,
      total: passengersLength,
    }),
    t(`accessibility:passenger_selection.${selected ? "toggle_on" : "toggle_off"}`, { paxName }),
  ].join(", ");
  // Empty without infants, and then the tracked text is the passenger's ID alone. With passenger 1
  // and infants 2 and 3 it is "1 + 2+3".
  const infantIds = infants.map((infant) => infant.id).join("+");

  // The tracked value of selected is negated, because it describes the state after the press,
  // while the record still holds the one before.
  return (
    <PassengerItemContainer>
      <View style={styles.texts}>
        <Name text={formatPaxName(passenger)} testID={createPartID("name")} />
        {infants.map((infant) => (
          <Name
            key={infant.id}
            text={`+ ${formatPaxName(infant)}`}
            testID={createPartID("infant")}
          />
        ))}
        {isCheckedIn && (
          <Text {...textLooks.note} style={styles.checkedIn} testID={createPartID("checked_in")}>
            {t("oci:passenger_selection.already_checked_in")}
          </Text>
        )}
      </View>
      <SwitchWithTracking
        value={selected}
        onValueChange={(isSelected) => onToggle(id, isSelected)}
        disabled={disabled}
        accessible
        accessibilityRole="switch"
        accessibilityState={{ checked: selected }}
        accessibilityLabel={label}
        identityTag={infants.length > 0 ? "pax_infant_toggle" : "pax_toggle"}
        trackingData={{
          selected: !selected,
          [AnalyticsParam.EventText]: infantIds ? `${id} + ${infantIds}` : id,
        }}
        testID={createPartID("switch")}
      />
    </PassengerItemContainer>
  );
};

/*
 * Draws one passenger's card by handing its props to StepCard and adding spacing and test ids. It
 * keeps no state: the caller decides whether the data are complete or read-only and hears of
 * presses through two callbacks. The passenger's id goes into the test ids, so that several cards
 * on one screen can be told apart.
 */
import { Children, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { StepCard } from "@/ui/navigation/flow/StepCard";

interface PaxInfoCardProps {
  /** The passenger's name. */
  title: string;
  /**
   * Null, false or an empty list count as no content, since Children.toArray drops them; the
   * wrapping View is then left out too.
   */
  children?: ReactNode;
  isRequiredInfoComplete: boolean;
  readOnly: boolean;
  onEditPress: () => unknown;
  onAddPress: () => unknown;
  addButtonLabel?: string;
  /** The passenger's id. */
  id: string;
  testID?: string;
}

const { gapM, gapL } = Tokens.spacing;

const styles = StyleSheet.create({
  card: { marginBottom: gapL },
  addButton: { marginTop: gapM },
});

/** A check-in step's card for one passenger. */
export const PaxInfoCard = ({
  title,
  children,
  isRequiredInfoComplete,
  readOnly,
  onEditPress,
  onAddPress,
  addButtonLabel = "",
  id,
  testID = "oci_paxinfocard",
}: PaxInfoCardProps) => (
  <StepCard
    title={title}
    isComplete={isRequiredInfoComplete}
    isReadOnly={readOnly}
    addLabel={addButtonLabel}
    onAdd={onAddPress}
    onEdit={onEditPress}
    iconSide="leftIcon"
    style={styles.card}
    addButtonStyle={styles.addButton}
    identityTags={{ add: "" }}
    testID={generateTestID([testID, id])}
    testIDs={{
      add: generateTestID([testID, id, "add_button"]),
      edit: generateTestID([testID, id, "edit_button"]),
    }}
  >
    {Children.toArray(children).length > 0 && <View>{children}</View>}
  </StepCard>
);

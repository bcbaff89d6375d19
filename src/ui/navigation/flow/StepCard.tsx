/*
 * Shows one piece of a step's data as a card with a title and at most one button. A complete card
 * shows its children and an edit button in the header; an incomplete one shows an add button in
 * place of the children. Read-only removes both buttons and shows the children even if the card is
 * incomplete. The card holds no data itself: the caller decides what complete means and opens the
 * forms.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Button, type ButtonProps } from "@/ui/components/Button";
import { Card } from "@/ui/components/Card";
import { Text } from "@/ui/components/Text";
import { Primitives, Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";

/**
 * Holds identifiers for the card's parts, used for tracking tags and test IDs alike, not texts
 * that are displayed.
 */
interface PartTexts {
  title?: string;
  add?: string;
  edit?: string;
}

interface StepCardProps {
  title: string;
  /** What is known; shown when nothing is missing or nothing may be changed. */
  children?: ReactNode;
  /**
   * Also decides the shadow: an incomplete card lies flat.
   */
  isComplete: boolean;
  isReadOnly?: boolean;
  addLabel: string;
  onAdd: () => unknown;
  /** Left out, the same form opens as for adding. */
  onEdit?: () => unknown;
  /**
   * Applies to the add and the edit button alike.
   */
  iconSide: "leftIcon" | "rightIcon";
  style?: StyleProp<ViewStyle>;
  addButtonStyle?: StyleProp<ViewStyle>;
  identityTags?: PartTexts;
  testID?: string;
  testIDs: PartTexts;
}

const { gapS, gapM, gapL, radiusL } = Tokens.spacing;

const styles = StyleSheet.create({
  card: {
    gap: gapM,
    paddingHorizontal: gapL,
    borderWidth: 1,
    borderColor: Primitives.color.neutral.grey1,
    borderRadius: radiusL,
  },
  // The button moves below a long title: beside it, larger text would have no room for its words.
  header: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "flex-end",
    columnGap: gapS,
  },
  title: { flexGrow: 1, flexShrink: 1 },
});

/** What a step knows about somebody, with the way to the form for it. */
export const StepCard = ({
  title,
  children,
  isComplete,
  isReadOnly = false,
  addLabel,
  onAdd,
  onEdit = onAdd,
  iconSide,
  style,
  addButtonStyle,
  identityTags,
  testID,
  testIDs,
}: StepCardProps) => {
  // The edit label is looked up under two keys, of which i18next takes the first that exists, so
  // `general:edit` is the fallback.
  const { t } = useTranslation();
  // Turns the chosen side into the button's property: "rightIcon" with "EditPenOutline" gives `{
  // rightIcon: "EditPenOutline" }`, ready to be spread.
  const place = (icon: ButtonProps["leftIcon"]) => ({ [iconSide]: icon });

  return (
    <Card
      disableShadow={!isComplete}
      importantForAccessibility="no"
      style={[styles.card, style]}
      testID={testID}
    >
      <View style={styles.header}>
        <Text
          {...textLooks.heading}
          accessibilityRole="header"
          style={styles.title}
          testID={testIDs.title}
        >
          {title}
        </Text>
        {isComplete && !isReadOnly && (
          <Button
            type="ghost"
            size="xs"
            {...place("EditPenOutline")}
            label={t(["translationBundle:buttons:edit", "general:edit"])}
            identityTag={identityTags?.edit}
            onPress={onEdit}
            testID={testIDs.edit}
          />
        )}
      </View>
      {isComplete || isReadOnly ? (
        children
      ) : (
        <Button
          type="secondary"
          size="small"
          {...place("PlusCircleFilled")}
          label={addLabel}
          identityTag={identityTags?.add}
          onPress={onAdd}
          style={addButtonStyle}
          testID={testIDs.add}
        />
      )}
    </Card>
  );
};

/*
 * Draws a card with a title and one of two bodies, chosen by isComplete. An incomplete card has no
 * shadow and holds a button for adding; a complete one shows the children and puts an edit button
 * beside the title. Both buttons call the same onPress, so the caller isn't told which of them was
 * pressed.
 */
import type { PropsWithChildren } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Button } from "@/ui/components/Button";
import { Card } from "@/ui/components/Card";
import { Text } from "@/ui/components/Text";
import { Primitives, Tokens } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";

interface DetailsCardProps {
  /**
   * Shown as it stands, so it has to be translated already, unlike addLabelKey.
   */
  title: string;
  /** The children are shown only then; before that a button offers to add them. */
  isComplete: boolean;
  /** A text key. */
  addLabelKey: string;
  /** Opens the form, to add the details or to change them. */
  onPress: () => void;
  testID?: string;
  titleTestID?: string;
  /**
   * The two buttons never exist together, so a test finds the one ID or the other, depending on
   * isComplete.
   */
  addButtonTestID?: string;
  editButtonTestID?: string;
}

/**
 * Serves as the label through t() and, untranslated, as the identityTag, which therefore doesn't
 * change with the language.
 */
const EDIT_LABEL_KEY = "translationBundle:buttons:edit";

const { gapS, gapM, gapL, radiusL } = Tokens.spacing;

/**
 * The title's flex of 1 takes the width that is left in the row, which keeps the edit button at
 * its far end.
 */
const styles = StyleSheet.create({
  card: {
    gap: gapM,
    paddingHorizontal: gapL,
    borderWidth: 1,
    borderColor: Primitives.color.neutral.grey1,
    borderRadius: radiusL,
  },
  header: { flexDirection: "row", alignItems: "center", gap: gapS },
  title: { flex: 1 },
});

/** What a purchase step knows about somebody, with the way to the form for it. */
export const DetailsCard = ({
  title,
  isComplete,
  addLabelKey,
  onPress,
  testID,
  titleTestID,
  addButtonTestID,
  editButtonTestID,
  children,
}: PropsWithChildren<DetailsCardProps>) => {
  const { t } = useTranslation();

  return (
    <Card
      disableShadow={!isComplete}
      importantForAccessibility="no"
      style={styles.card}
      testID={testID}
    >
      <View style={styles.header}>
        <Text
          categoryIOS={TextCategoryIOS.Headline}
          categoryAndroid={TextCategoryAndroid.TitleMedium}
          accessibilityRole="header"
          style={styles.title}
          testID={titleTestID}
        >
          {title}
        </Text>
        {isComplete && (
          <Button
            type="ghost"
            size="xs"
            rightIcon="EditPenOutline"
            label={t(EDIT_LABEL_KEY)}
            identityTag={EDIT_LABEL_KEY}
            onPress={onPress}
            testID={editButtonTestID}
          />
        )}
      </View>
      {isComplete ? (
        children
      ) : (
        <Button
          type="secondary"
          size="small"
          rightIcon="PlusCircleFilled"
          label={t(addLabelKey)}
          identityTag={addLabelKey}
          onPress={onPress}
          testID={addButtonTestID}
        />
      )}
    </Card>
  );
};

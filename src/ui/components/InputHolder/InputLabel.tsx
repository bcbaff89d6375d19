/*
 * Draws the label of a form field and the hint below it. A text that is missing or empty is left
 * out, and with neither there is no block at all, so its bottom margin goes too. The element ids
 * let the field name its hint as its description.
 */
import { StyleSheet, View } from "react-native";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { Primitives } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS, textLooks } from "@/ui/design-system/typography";
import { Text } from "../Text";

interface TextCategories {
  categoryIOS: TextCategoryIOS;
  categoryAndroid: TextCategoryAndroid;
}

export interface InputLabelProps {
  label?: string;
  hint?: string;
  labelCategory?: TextCategories;
  hintCategory?: TextCategories;
  /**
   * Changes the look of the label only; the hint keeps its grey.
   */
  disabled?: boolean;
  testID?: string;
  /**
   * For `age` the label gets `age_label` and the hint `age_hint`. `describeField` builds the
   * hint's id in the same way, so the ending can't be changed in one place alone.
   */
  elementID?: string;
}

const defaultLabelCategory: TextCategories = {
  categoryIOS: TextCategoryIOS.CalloutBold,
  categoryAndroid: TextCategoryAndroid.TitleMedium,
};

const defaultHintCategory: TextCategories = textLooks.caption;

const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    block: { gap: spacing.gapXxs, marginBottom: spacing.gapS },
    hint: { color: Primitives.color.neutral.grey5 },
  });

export const InputLabel = ({
  label,
  hint,
  labelCategory = defaultLabelCategory,
  hintCategory = defaultHintCategory,
  disabled,
  testID,
  elementID,
}: InputLabelProps) => {
  const styles = useThemeAwareObject(createStyles);
  // Has to stay below the hook, which must run on each render, also when there is nothing to draw.
  if (!label && !hint) return null;

  return (
    <View testID={generateTestID([testID, "label"])} style={styles.block}>
      {label ? (
        <Text
          {...labelCategory}
          status={disabled ? "ghost" : "regular"}
          testID={generateTestID([testID, "label_text"])}
          nativeID={elementID && `${elementID}_label`}
        >
          {label}
        </Text>
      ) : null}
      {hint ? (
        <Text
          {...hintCategory}
          style={styles.hint}
          testID={generateTestID([testID, "label_hint"])}
          id={elementID && `${elementID}_hint`}
        >
          {hint}
        </Text>
      ) : null}
    </View>
  );
};

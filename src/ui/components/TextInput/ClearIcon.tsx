/*
 * Shows the cross that `TextInput` offers for clearing its text, with a translated label and hint
 * for screen readers; what a press does is left to the caller.
 */
import type { ComponentRef, Ref } from "react";
import { useTranslation } from "react-i18next";
import type { View } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { Icon } from "../Icon";

interface ClearIconProps {
  /**
   * Handed to the icon's pressable, so that `TextInput` can compare it with the element that gets
   * the focus next.
   */
  ref: Ref<ComponentRef<typeof View>>;
  onPress: () => void;
  onBlur: () => void;
}

const createStyle = ({ spacing }: StyleContext) => ({ marginLeft: spacing.gapS });

export const ClearIcon = ({ ref, onPress, onBlur }: ClearIconProps) => {
  const { t } = useTranslation();

  return (
    <Icon
      name="XCrossCircleOutline"
      testID="text-input-clear-icon"
      style={useThemeAwareObject(createStyle)}
      accessibilityLabel={t("accessibility:textInput.clear_label")}
      accessibilityHint={t("accessibility:textInput.clear_hint")}
      onPress={onPress}
      pressableProps={{ ref, onBlur }}
    />
  );
};

/*
 * Stacks the buttons at the bottom of an information step: an optional helper button and below it
 * "done", which is there in every case.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Button, type ButtonProps } from "@/ui/components/Button";
import { Tokens } from "@/ui/design-system/tokens";

interface AlertInfoModalDefaultStickyBottomProps {
  onPress: ButtonProps["onPress"];
  type?: ButtonProps["type"];
  /** The button above "done", which needs an action, too. */
  helperButtonLabel?: string;
  /**
   * Without this action, or without a label, the helper button isn't drawn at all. A caller can
   * therefore pass the label unconditionally and switch the button off by leaving the action
   * undefined.
   */
  helperButtonOnPress?: ButtonProps["onPress"];
  helperButtonType?: ButtonProps["type"];
  isHelperButtonLoading?: boolean;
  helperButtonTrackingData?: object;
  /**
   * Belongs to "done"; the helper button has tracking data of its own, so the two presses can be
   * told apart.
   */
  buttonTrackingData?: object;
}

const styles = StyleSheet.create({ column: { gap: Tokens.spacing.gapM } });

export const AlertInfoModalDefaultStickyBottom = ({
  onPress,
  type,
  helperButtonLabel,
  helperButtonOnPress,
  helperButtonType,
  isHelperButtonLoading,
  helperButtonTrackingData,
  buttonTrackingData,
}: AlertInfoModalDefaultStickyBottomProps) => {
  const { t } = useTranslation("general");

  return (
    <View style={styles.column}>
      {helperButtonOnPress && helperButtonLabel && (
        <Button
          label={helperButtonLabel}
          type={helperButtonType}
          onPress={helperButtonOnPress}
          isLoading={isHelperButtonLoading}
          trackingData={helperButtonTrackingData}
        />
      )}
      <Button
        label={t("done")}
        type={type}
        onPress={onPress}
        identityTag="done"
        trackingData={buttonTrackingData}
      />
    </View>
  );
};

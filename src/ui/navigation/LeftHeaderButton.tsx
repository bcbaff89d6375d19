/*
 * Draws an arrow button for a header that a screen reader announces as closing. It doesn't
 * navigate by itself: what happens is up to onPress, which goes through usePressOnce, and the
 * exported button is the one wrapped with tracking.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { Icon } from "@/ui/components/Icon";
import { Touchable } from "@/ui/components/Touchable";
import { type TrackingProps, withTracking } from "@/ui/components/tracking";
import { usePressOnce } from "@/ui/components/usePressOnce";
import { Primitives, Tokens } from "@/ui/design-system/tokens";

/**
 * The padding lies inside the touchable, so it widens the area that takes a press beyond the
 * icon's 24.
 */
const styles = StyleSheet.create({ button: { padding: Tokens.spacing.gapM } });

interface LeftHeaderButtonProps extends TrackingProps {
  onPress: () => unknown;
}

const PlainLeftHeaderButton = ({ onPress }: LeftHeaderButtonProps) => {
  const { t } = useTranslation();
  // Used as the label and again as the action in the hint, so both name the same thing.
  const label = t("general:close");

  return (
    <Touchable
      style={styles.button}
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityHint={t("accessibility:button.hint", { action: label })}
      testID="header-back-button"
      onPress={usePressOnce(onPress)}
    >
      <Icon name="ArrowLeftOutline" size={24} color={Primitives.color.brand.brand3} />
    </Touchable>
  );
};
PlainLeftHeaderButton.displayName = "LeftHeaderButton";

export const LeftHeaderButton = withTracking(PlainLeftHeaderButton);

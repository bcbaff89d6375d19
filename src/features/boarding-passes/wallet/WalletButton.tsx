/*
 * Shows the wallet's badge as a button, and a spinner in its place while loading. The parent owns
 * both the press handler and the loading flag; nothing is kept here.
 */
import { useTranslation } from "react-i18next";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { Touchable } from "@/ui/components/Touchable";
import { ACTIVE_OPACITY } from "@/ui/design-system/pressable";
import { useTheme } from "@/ui/design-system/theme";
import { getWalletButtonComponent } from "./getWalletButtonComponent";

interface WalletButtonProps {
  onPress: () => void;
  loading: boolean;
}

/**
 * Shared by the badge and the spinner's box, so the layout doesn't jump when one replaces the
 * other.
 */
const BADGE = { width: 295, height: 46 };

const styles = StyleSheet.create({
  button: { alignSelf: "center" },
  pressed: { opacity: ACTIVE_OPACITY },
  box: { ...BADGE, alignItems: "center", justifyContent: "center" },
});

export const WalletButton = ({ onPress, loading }: WalletButtonProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  // Chosen on every render, so the badge follows a change of language, which useTranslation
  // answers with a new render.
  const Badge = getWalletButtonComponent();

  return (
    <Touchable
      onPress={onPress}
      disabled={loading}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      accessibilityRole="button"
      accessibilityLabel={t("accessibility:add_to_wallet")}
      aria-busy={loading}
    >
      {loading ? (
        <View style={styles.box}>
          <ActivityIndicator color={theme.colors.background.primary} />
        </View>
      ) : (
        <Badge {...BADGE} />
      )}
    </Touchable>
  );
};

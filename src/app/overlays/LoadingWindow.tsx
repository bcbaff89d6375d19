/*
 * Covers the app with a spinner on a card, and with a text if there is one. The back button and a
 * press on the card lead to the same function, which hides the window through the store, but only
 * if the loading may be cancelled.
 */
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useAppWindow } from "@/services/platform/appWindow";
import { useAppDispatch } from "@/state/hooks";
import type { LoadingPopUp } from "@/state/ui/UiState";
import { uiSlice } from "@/state/ui/uiSlice";
import { Card } from "@/ui/components/Card";
import { CoveringWindow } from "@/ui/components/CoveringWindow";
import { Text } from "@/ui/components/Text";
import { useTheme } from "@/ui/design-system/theme";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import { BACKDROP_COLOR } from "./BACKDROP_COLOR";

/**
 * Both sides together: in a window 400 wide the card is 320 wide and, being centred, keeps 40 on
 * each side.
 */
const MARGINS = 80;

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: BACKDROP_COLOR,
  },
  card: { gap: Tokens.spacing.gapL, paddingVertical: Tokens.spacing.gapXxl },
});

export const LoadingWindow = ({ text, isCancelable }: Omit<LoadingPopUp, "visible">) => {
  const dispatch = useAppDispatch();
  const { theme } = useTheme();
  const { width } = useAppWindow();
  const close = () => {
    // The back button calls this also when nothing may be cancelled, so the check has to be here
    // and not just at the card.
    if (isCancelable) dispatch(uiSlice.actions.toggleLoadingIndicator({ visible: false }));
  };

  return (
    <CoveringWindow label={text} onBack={close}>
      <View aria-busy style={styles.backdrop}>
        <Card
          centered
          onPress={isCancelable ? close : undefined}
          style={[styles.card, { width: width - MARGINS }]}
        >
          <ActivityIndicator size="large" color={theme.colors.content.primary} />
          {text ? (
            <Text center {...textLooks.title}>
              {text}
            </Text>
          ) : null}
        </Card>
      </View>
    </CoveringWindow>
  );
};

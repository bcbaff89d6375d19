import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { isBrowser } from "@/services/platform/platform";
import { Tokens } from "@/ui/design-system/tokens";

const styles = StyleSheet.create({
  // The phone's header keeps this distance by itself.
  end: { marginEnd: isBrowser ? Tokens.spacing.gapL : 0 },
});

/** Around what a screen gives its header as `headerRight`. */
export const HeaderEnd = ({ children }: PropsWithChildren) => (
  <View style={styles.end}>{children}</View>
);

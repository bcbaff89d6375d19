import { StyleSheet } from "react-native";
import { isBrowser } from "@/services/platform/platform";

const styles = StyleSheet.create({
  area: { minWidth: 48, minHeight: 48, justifyContent: "center", marginLeft: 0 },
});

/** The place that a finger needs. The navigator's buttons have it on phones only. */
export const headerButtonArea = isBrowser ? styles.area : undefined;

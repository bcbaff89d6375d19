import { StyleSheet } from "react-native";
import type { StyleContext } from "@/ui/design-system/theme";

/** For a `Container` whose content scrolls: the space at its edges scrolls along. */
export const createFormPageStyles = ({ spacing, safeAreaInsets }: StyleContext) =>
  StyleSheet.create({
    page: { padding: 0 },
    content: { padding: spacing.gapXxl, paddingBottom: spacing.gapXxl + safeAreaInsets.bottom },
    fields: { gap: spacing.gapL },
    buttons: { gap: spacing.gapL, marginTop: spacing.gapS },
    /** A `Banner` brings margins of its own. */
    banner: { marginHorizontal: -spacing.gapL },
  });

/*
 * Turns the theme's colours and spacing into the styles of a row and its parts. The left padding
 * has a function of its own, which a list can call to align something with its rows without
 * building the whole sheet.
 */
import { StyleSheet } from "react-native";
import type { StyleContext } from "@/ui/design-system/theme";

/** What lists need to line up with their rows. */
export const createListItemVariables = ({ spacing }: StyleContext) => ({
  paddingLeft: spacing.gapL,
});

/**
 * "large" sets a gap of its own, so it has to follow "row" in a style array to replace gapM with
 * gapL. "small" is empty and leaves the row's gap.
 */
export const createItemStyles = (context: StyleContext) => {
  const { colors, spacing } = context;
  return StyleSheet.create({
    row: {
      flexDirection: "row",
      alignItems: "center",
      gap: spacing.gapM,
      ...createListItemVariables(context),
    },
    large: { gap: spacing.gapL, paddingVertical: spacing.gapXs },
    small: {},
    pressed: { backgroundColor: colors.background.tertiary },
    // A long text on the right wraps instead of cutting the label.
    texts: { flex: 1, minWidth: "25%", paddingVertical: spacing.gapS, gap: spacing.gapXxs },
    descriptionDown: { flexDirection: "column" },
    descriptionUp: { flexDirection: "column-reverse" },
    line: { flexGrow: 1 },
    description: { color: colors.content.secondary },
    right: {
      flexDirection: "row",
      alignItems: "center",
      flexShrink: 1,
      gap: spacing.gapM,
      marginLeft: "auto",
      paddingRight: spacing.gapL,
    },
    rightLabel: { flexShrink: 1 },
  });
};

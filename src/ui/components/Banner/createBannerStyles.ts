/*
 * Derives the banner's styles from the theme: the layout shared by all banners, and a table with
 * icon, icon colour and box colours for each status. The table stays outside StyleSheet.create
 * because its entries are more than styles. Being constant, it keeps the icon names as exact
 * literals instead of plain strings.
 */
import { StyleSheet } from "react-native";
import type { StyleContext } from "@/ui/design-system/theme";

export const createBannerStyles = ({
  colors: { background, border, content },
  spacing,
}: StyleContext) => ({
  ...StyleSheet.create({
    box: {
      padding: spacing.gapL,
      borderWidth: 2,
      borderRadius: spacing.radiusS,
      marginHorizontal: spacing.gapL,
    },
    message: { flexDirection: "row" },
    icon: { marginRight: 6 },
    texts: { flex: 1, justifyContent: "center" },
    button: { alignSelf: "flex-end" },
  }),
  statuses: {
    info: {
      icon: "InfoOutline",
      iconColor: content.info,
      box: { backgroundColor: background.info, borderColor: border.info },
    },
    warning: {
      icon: "WarningOutline",
      iconColor: content.warning,
      box: { backgroundColor: background.warning, borderColor: border.warningStrong },
    },
    error: {
      icon: "ErrorOutline",
      iconColor: content.negative,
      box: { backgroundColor: background.negative, borderColor: border.negative },
    },
    success: {
      icon: "SuccessOutline",
      iconColor: content.positive,
      box: { backgroundColor: background.positive, borderColor: border.positiveStrong },
    },
  } as const,
});

/**
 * Taken from the table's keys, so a new entry there is at once a valid status.
 */
export type BannerStatus = keyof ReturnType<typeof createBannerStyles>["statuses"];

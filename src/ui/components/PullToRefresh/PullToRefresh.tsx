import { RefreshControl } from "react-native";
import { useTheme } from "@/ui/design-system/theme";
import type { PullToRefreshProps } from "./PullToRefreshProps";

/** The `refreshControl` of scroll views and lists. */
export const PullToRefresh = (props: PullToRefreshProps) => {
  const { content } = useTheme().theme.colors;

  return <RefreshControl {...props} colors={[content.primary]} tintColor={content.primary} />;
};

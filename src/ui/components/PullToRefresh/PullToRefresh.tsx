import type { ReactElement } from "react";
import { RefreshControl } from "react-native";
import { useTheme } from "@/ui/design-system/theme";

interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  enabled?: boolean;
  /** The scroll view hands itself over here in the browser and on Android. */
  children?: ReactElement;
}

/** The `refreshControl` of scroll views and lists. */
export const PullToRefresh = (props: PullToRefreshProps) => {
  const { content } = useTheme().theme.colors;

  return <RefreshControl {...props} colors={[content.primary]} tintColor={content.primary} />;
};

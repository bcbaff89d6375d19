import type { ReactElement } from "react";

export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  enabled?: boolean;
  /** The scroll view hands itself over here in the browser and on Android. */
  children?: ReactElement;
}

import { useCallback, useEffect, useState } from "react";

import { useNewestRef } from "./useNewestRef";

/**
 * State and handler of a pull-to-refresh. The call at mount is the screen's first load, not a
 * refresh: it shows in neither `isRefreshing` nor `error`.
 */
export function useRefreshing(action: () => Promise<unknown>, runAtMount = true) {
  const newestAction = useNewestRef(action);
  const runAtMountRef = useNewestRef(runAtMount);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [error, setError] = useState<unknown>();

  const refresh = useCallback(async () => {
    setIsRefreshing(true);
    setError(undefined);
    try {
      await newestAction.current();
    } catch (failure) {
      setError(failure);
    } finally {
      setIsRefreshing(false);
    }
  }, [newestAction]);

  useEffect(() => {
    if (runAtMountRef.current) {
      newestAction.current();
    }
  }, [newestAction, runAtMountRef]);

  return { isRefreshing, error, refresh };
}

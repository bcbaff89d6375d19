import { useState } from "react";

interface Retry {
  /** What the screen showed when the retry by hand began. */
  error: Error | null;
}

/** Keeps the failure on the screen until a retry by hand has settled. */
export function useErrorDuringRetry(currentError: Error | null) {
  const [retry, setRetry] = useState<Retry>();
  return {
    error: retry ? retry.error : currentError,
    isManuallyRefetching: retry !== undefined,
    startRetry: () => setRetry((running) => running ?? { error: currentError }),
    endRetry: () => setRetry(undefined),
  };
}

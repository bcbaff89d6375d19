/*
 * Logs an error object the first time a component shows it.
 */
import { useEffect } from "react";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { logError } from "@/services/platform/logging";

/**
 * Holds errors by identity and weakly, so it doesn't keep them in memory. A repeated failure with
 * a new error object is logged again.
 */
const recorded = new WeakSet<Error>();

/** Records a query's failure once, however many components show it. */
export const useRecordedFailure = (
  functionName: string,
  error: Error | null,
  additionalInfo?: Record<string, unknown>,
) => {
  const info = useNewestRef(additionalInfo);
  useEffect(() => {
    if (!error || recorded.has(error)) return;
    recorded.add(error);
    logError({ functionName, error, additionalInfo: info.current });
  }, [functionName, error, info]);
};

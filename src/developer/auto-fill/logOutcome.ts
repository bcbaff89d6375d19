/*
 * Writes a debug log line for either end of a save, through handlers that do not wait for the log.
 */
import { logDebugInfo } from "@/services/platform/logging";

export interface SaveHandlers {
  onSuccess?: () => void;
  onError?: (error: Error) => void;
}

export const logOutcome: Required<SaveHandlers> = {
  onSuccess: () => void logDebugInfo("Debug auto-fill completed successfully"),
  onError: (error) => void logDebugInfo("Debug auto-fill failed:", error),
};

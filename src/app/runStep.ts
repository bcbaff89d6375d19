import { logError } from "@/services/platform/logging";

/** Runs a part of the start; a failure is recorded and keeps nothing else from running. */
export const runStep = async (functionName: string, run: () => unknown): Promise<void> => {
  try {
    await run();
  } catch (error) {
    logError({ functionName, error });
  }
};

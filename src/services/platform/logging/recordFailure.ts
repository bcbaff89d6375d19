import { logError } from "./logError";

/** Records what the wrapped work throws, and throws it on. */
export async function recordFailure<T>(functionName: string, work: () => Promise<T>): Promise<T> {
  try {
    return await work();
  } catch (error) {
    logError({ functionName, error });
    throw error;
  }
}

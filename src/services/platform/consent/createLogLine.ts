/*
 * Joins a message and its extra values into one line, keeping the bare message when JSON.stringify
 * throws.
 */
import { logError } from "../logging";

export const createLogLine = (message: string, extraValues: unknown[]): string => {
  if (extraValues.length === 0) return message;
  try {
    return `${message}, ${JSON.stringify(extraValues)}`;
  } catch (error) {
    logError({ functionName: "hookIntoLogging>createMessage", error });
    return message;
  }
};

import { logDebugInfo } from "../logging";
import { recordEvent } from "../records";

/** Sends whatever it is given: callers that need the user's consent ask for it first. */
export const logAnalyticsEvent = (name: string, params?: object): void => {
  void logDebugInfo("analytics event tracked: ", name, params);
  recordEvent(name, params);
};

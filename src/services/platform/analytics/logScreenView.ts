/*
 * Records a screen view under the given name. The params are spread last, so a SCREEN_NAME among
 * them would replace screenName.
 */
import { logDebugInfo } from "../logging";
import { recordEvent } from "../records";
import { AnalyticsEvent, AnalyticsParam } from "./screenEvents";

export const logScreenView = async (screenName: string, params: object): Promise<void> => {
  void logDebugInfo("analytics screen view tracked", screenName, params);
  recordEvent(AnalyticsEvent.ScreenView, { [AnalyticsParam.ScreenName]: screenName, ...params });
};

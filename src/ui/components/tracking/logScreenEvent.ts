/*
 * Turns an event and the name of its screen into one record with the parameter names of analytics.
 * It doesn't ask for consent; `AnalyticsScreenProvider` does so before calling it.
 */
import { getCurrentLanguage, getSimpleLanguageCode } from "@/i18n/languages";
import { AnalyticsParam } from "@/services/platform/analytics";
import { logDebugInfo } from "@/services/platform/logging";
import { recordEvent } from "@/services/platform/records";

export interface ScreenEvent {
  event: string;
  category?: string;
  action: string;
  /**
   * Spread into the record unchanged, so the keys must already be parameter names: `CATEGORY:
   * "total"` replaces the category, while `application: "other"` is overwritten by "app".
   */
  otherParams?: object;
}

/** Later fields win: `otherParams` may replace the category, never the language or the application. */
export const logScreenEvent = ({
  event,
  screen,
  category,
  action,
  otherParams,
}: ScreenEvent & { screen: string }): void => {
  void logDebugInfo("analytics screen event tracked", event, screen, category, action, otherParams);
  recordEvent(event, {
    [AnalyticsParam.Category]: category,
    [AnalyticsParam.Action]: action,
    [AnalyticsParam.EventScreen]: screen,
    ...otherParams,
    language: getSimpleLanguageCode(getCurrentLanguage()),
    application: "app",
  });
};

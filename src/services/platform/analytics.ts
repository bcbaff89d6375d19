/*
 * Passes events, screen views and uses of features to `recordEvent`, after a line in the debug
 * log. Nothing here waits for the log or asks for consent.
 */
import { AnalyticsEvent, AnalyticsParam } from "./analyticsNames";
import { logDebugInfo } from "./logging";
import { recordEvent } from "./records";

export {
  AnalyticsAction,
  AnalyticsEvent,
  AnalyticsParam,
  AnalyticsScreen,
  ButtonName,
  commonFlightSearchAnalyticsScreenData,
  commonOciAnalyticsScreenData,
  LogEvent,
} from "./analyticsNames";

/** Sends whatever it is given: callers that need the user's consent ask for it first. */
export const logAnalyticsEvent = (name: string, params?: object): void => {
  void logDebugInfo("analytics event tracked: ", name, params);
  recordEvent(name, params);
};

/**
 * The promise doesn't show that anything was sent, as nothing is awaited.
 */
export const logScreenView = async (screenName: string, params: object): Promise<void> => {
  void logDebugInfo("analytics screen view tracked", screenName, params);
  // The parameters come last, so one with the key of the screen name would replace it.
  recordEvent(AnalyticsEvent.ScreenView, { [AnalyticsParam.ScreenName]: screenName, ...params });
};

/**
 * The object and the type below share a name, so one import serves for values and types.
 */
export const EventCategory = {
  OCI: "oci",
  BOOKING: "booking",
  BOOKING_BOOK: "booking_book",
  BOOKING_ADDON: "booking_addon",
  MESSAGE: "message",
  FEEDBACK: "feedback",
  EXTERNAL_LINK: "external_link",
} as const;
export type EventCategory = (typeof EventCategory)[keyof typeof EventCategory];

export const EventAction = {
  START: "start",
  COMPLETE: "complete",
  FAILED: "failed",
  CANCELLED: "cancelled",
  VIEW: "view",
} as const;
export type EventAction = (typeof EventAction)[keyof typeof EventAction];

/** Sent whatever the user has answered to tracking. */
export const trackFeatureUse = (
  category: EventCategory,
  action: EventAction,
  additionalParams?: object,
): void => {
  void logDebugInfo("feature used", category, action);
  // The additional parameters stay nested under their own key, so they can't overwrite category or
  // action.
  recordEvent("feature_used", {
    feature_category: category,
    feature_action: action,
    additionalParams,
  });
};

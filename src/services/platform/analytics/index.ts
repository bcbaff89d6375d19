export {
  AnalyticsScreen,
  commonFlightSearchAnalyticsScreenData,
  commonOciAnalyticsScreenData,
} from "./AnalyticsScreen";
export { ButtonName } from "./ButtonName";
export { LogEvent } from "./LogEvent";
export { logAnalyticsEvent } from "./logAnalyticsEvent";
export { logScreenView } from "./logScreenView";
export { AnalyticsAction, AnalyticsEvent, AnalyticsParam } from "./screenEvents";
export { EventAction, EventCategory, trackFeatureUse } from "./trackFeatureUse";

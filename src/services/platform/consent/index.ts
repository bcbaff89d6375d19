export { appShouldTrackUser } from "./appShouldTrackUser";
export type { BannerSettings } from "./BannerSettings";
export {
  type ConsentLayerRequest,
  getConsentLayerRequest,
  subscribeToConsentLayer,
} from "./consentLayer";
export {
  clearConsents,
  configureConsent,
  getUserSessionData,
  readConsentStatus,
  showFirstLayer,
  showSecondLayer,
  subscribeToConsentChanges,
} from "./consentService";
export { hasTrackingEnabled } from "./hasTrackingEnabled";
export { answerAll, ConsentTemplate, hasConsent, type ServiceConsent } from "./ServiceConsent";
export { setCrashlyticsEnabledByConsent } from "./setCrashlyticsEnabledByConsent";

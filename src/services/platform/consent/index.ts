export {
  type BannerSettings,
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
export { setCrashlyticsEnabledByConsent } from "./crashReports";
export { answerAll, ConsentTemplate, hasConsent, type ServiceConsent } from "./ServiceConsent";
export { appShouldTrackUser, hasTrackingEnabled } from "./tracking";

import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { getCurrentLanguage, getSimpleLanguageCode } from "@/i18n/languages";
import { LogEvent } from "@/services/platform/analytics";
import {
  configureConsent,
  readConsentStatus,
  setCrashlyticsEnabledByConsent,
  showFirstLayer,
  subscribeToConsentChanges,
} from "@/services/platform/consent";
import { getCountryCode } from "@/services/platform/deviceLocale";
import { DebugAttribute, logError, setDebugAttributes } from "@/services/platform/logging";
import { store } from "@/state/store";
import { asyncSystemActions } from "@/state/system/asyncSystemActions";
import { systemSlice } from "@/state/system/systemSlice";
import { getBannerSettings } from "@/ui/components/consent";
import type { Theme } from "@/ui/design-system/theme";

const recordFailure = (error: unknown) =>
  logError({
    functionName: "loadUserCentrics",
    additionalInfo: LogEvent.USERCENTRICS_ERROR,
    error,
  });

const chooseSettingsId = () =>
  getConfigValue(
    getCountryCode() === "US"
      ? ConfigValues.USERCENTRICS_ID_USA
      : ConfigValues.USERCENTRICS_ID_GLOBAL,
  );

/** Crash records and tracking as the user has decided. */
const applyConsents = async () => {
  const { consents } = await readConsentStatus();
  await setCrashlyticsEnabledByConsent(consents);
  await store.dispatch(asyncSystemActions.checkShouldTrackUser());
};

const askUser = async (theme: Theme, onSettled: () => void) => {
  if (!(await showFirstLayer(getBannerSettings(theme)))) return;
  await applyConsents();
  onSettled();
};

/**
 * Asks for the user's consent when there is none yet, and keeps crash records and tracking with it.
 * To be called once, when the stored state is there. It doesn't wait for the user's answer: the callback
 * runs as soon as there is a decision.
 */
export const loadUserCentrics = async (onSettled: () => void, theme: Theme): Promise<void> => {
  subscribeToConsentChanges(applyConsents);
  try {
    const settingsId = chooseSettingsId();
    const defaultLanguage = getSimpleLanguageCode(getCurrentLanguage());
    await setDebugAttributes({ [DebugAttribute.USERCENTRICS_SETTINGS_ID]: settingsId });
    await configureConsent({ settingsId, defaultLanguage });

    const { shouldCollectConsent } = await readConsentStatus();
    if (shouldCollectConsent) {
      store.dispatch(systemSlice.actions.setTrackingEnabled(false));
      askUser(theme, onSettled).catch(recordFailure);
      return;
    }
    await applyConsents();
    onSettled();
  } catch (error) {
    recordFailure(error);
  }
};

import { createListeners } from "@/common/createListeners";
import { type BannerSettings, openConsentLayer } from "./consentLayer";
import { answerAll, type ServiceConsent } from "./ServiceConsent";
import { readDecision, removeDecision, writeDecision } from "./storedDecision";

interface ConsentConfiguration {
  settingsId: string;
  defaultLanguage: string;
}

export interface ConsentStatus {
  /** True while the user has to be asked, as on the first start or under another configuration. */
  shouldCollectConsent: boolean;
  consents: ServiceConsent[];
}

let configuration: ConsentConfiguration | undefined;
const changes = createListeners();

const decide = (consents: ServiceConsent[]) => {
  const settingsId = configuration?.settingsId ?? readDecision()?.settingsId ?? "";
  writeDecision({ settingsId, consents });
};

export const configureConsent = async (newConfiguration: ConsentConfiguration): Promise<void> => {
  if (!newConfiguration.settingsId) throw new Error("The consent configuration has no id.");
  configuration = newConfiguration;
};

export const readConsentStatus = async (): Promise<ConsentStatus> => {
  const decision = readDecision();
  const isOutdated = configuration && configuration.settingsId !== decision?.settingsId;
  return {
    shouldCollectConsent: !decision || Boolean(isOutdated),
    consents: decision?.consents ?? [],
  };
};

/** Asks the user, who can't go on without an answer. */
export const showFirstLayer = async (
  settings: BannerSettings,
): Promise<ServiceConsent[] | undefined> => {
  const answer = await openConsentLayer({ kind: "first", settings, consents: [] });
  if (answer) decide(answer);
  return answer;
};

/** Opens the choice per service, at any time after the first answer. */
export const showSecondLayer = async (settings: BannerSettings): Promise<void> => {
  const { consents } = await readConsentStatus();
  const answer = await openConsentLayer({ kind: "second", settings, consents });
  if (!answer) return;
  decide(answer);
  changes.notify();
};

export const denyAllConsents = async (): Promise<ServiceConsent[]> => {
  const consents = answerAll(false);
  decide(consents);
  return consents;
};

/** Forgets the user's decision: the next start asks anew. */
export const clearConsents = async (): Promise<void> => {
  removeDecision();
  changes.notify();
};

/** Calls back when a decision that had been made is changed or cleared. */
export const subscribeToConsentChanges = changes.subscribe;

/** The user's decisions as JSON for the airline's web pages; "" while there are none. */
export const getUserSessionData = async (): Promise<string> => {
  const { shouldCollectConsent, consents } = await readConsentStatus();
  if (shouldCollectConsent) return "";
  const language = configuration?.defaultLanguage;
  const settingsId = readDecision()?.settingsId;
  return JSON.stringify({ settingsId, language, consents });
};

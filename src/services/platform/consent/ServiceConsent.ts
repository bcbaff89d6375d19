/** The services that the user is asked about, by their ids in the consent configuration. */
export const ConsentTemplate = {
  CRASH_REPORTS: "cE0B0wy4Z",
  ANALYTICS: "87JYasXPF",
} as const;
export type ConsentTemplate = (typeof ConsentTemplate)[keyof typeof ConsentTemplate];

export interface ServiceConsent {
  templateId: string;
  status: boolean;
}

export const hasConsent = (consents: ServiceConsent[], templateId: ConsentTemplate): boolean =>
  consents.some((consent) => consent.templateId === templateId && consent.status);

/** The same answer for every service. */
export const answerAll = (status: boolean): ServiceConsent[] =>
  Object.values(ConsentTemplate).map((templateId) => ({ templateId, status }));

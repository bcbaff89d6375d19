import { isRecord } from "@/common/isRecord";
import { getSettingsStore } from "../settings";
import type { ServiceConsent } from "./ServiceConsent";

export interface Decision {
  /** The configuration that the user was asked under. */
  settingsId: string;
  consents: ServiceConsent[];
}

const DECISION = "decision";
const store = () => getSettingsStore("consent");

const isServiceConsent = (value: unknown): value is ServiceConsent =>
  isRecord(value) && typeof value.templateId === "string" && typeof value.status === "boolean";

/** What can't be read counts as no decision, so the user is asked again. */
export const readDecision = (): Decision | undefined => {
  try {
    const value: unknown = JSON.parse(store().getText(DECISION) ?? "null");
    if (!isRecord(value) || !Array.isArray(value.consents)) return undefined;
    if (typeof value.settingsId !== "string") return undefined;
    return { settingsId: value.settingsId, consents: value.consents.filter(isServiceConsent) };
  } catch {
    return undefined;
  }
};

export const writeDecision = (decision: Decision): void =>
  store().set(DECISION, JSON.stringify(decision));

export const removeDecision = (): void => store().remove(DECISION);

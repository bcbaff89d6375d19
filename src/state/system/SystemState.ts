/*
 * Describes the system slice and the values it holds, as types without any behaviour.
 */
import type { OptimizelyEnvironment, ServerEnvironment } from "@/config/environments";
import type { LocaleRecord } from "@/i18n/locales";
import type { NumberFormatSettings } from "@/services/platform/numberFormat";
import type { TranslationHashes } from "./TranslationHashes";

export interface PreferredCurrency {
  id: string;
  symbol?: string;
  cmsKey: string;
  _setByUser?: boolean;
}

interface SellableProduct {
  name?: string | null;
  cmsKey?: string | null;
  apiKey?: string | null;
}

/**
 * A list can be missing or null, and so can each field of a product, so readers have to check both
 * levels, as in `tariffs?.tariffs?.map`.
 */
export interface AvailableTariffs {
  tariffs?: SellableProduct[] | null;
  compartments?: SellableProduct[] | null;
}

/**
 * Fields with a question mark may be absent, so readers need a fallback for them.
 */
export interface SystemState {
  translationHashes: TranslationHashes;
  allowTracking: boolean;
  isOffline: boolean;
  preferredLocale: LocaleRecord;
  preferredCurrency: PreferredCurrency;
  selectedEnvironment?: ServerEnvironment;
  selectedOptimizelyEnvironment: OptimizelyEnvironment;
  reviewDone: boolean;
  installationID: string;
  numberFormatSettings?: NumberFormatSettings;
  isScreenReaderEnabled?: boolean;
  availableTariffs?: AvailableTariffs;
}

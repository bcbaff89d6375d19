/*
 * Works out the text that a configuration key has when the remote document doesn't contain it. The
 * key is turned back into its name in ConfigValues, which is also the name of the build variable.
 * A variable without a value gives way to FALLBACKS, and a key missing there to an empty string.
 */
import { getBuildVariable } from "@/common/buildVariables";
import { getKeyByValue } from "@/common/objects";
import { type ConfigKey, ConfigValues } from "./ConfigValues";
import { productStringsDefault } from "./productStringsDefault";

/** Only the remote configuration sets these. */
const KEYS_WITHOUT_DEFAULT: readonly ConfigKey[] = [
  ConfigValues.BH_PROD_API_AUTH,
  ConfigValues.BH_PROD_API_URL,
  ConfigValues.FLIGHTCARRIER_DOWNGRADE,
  ConfigValues.INFORMATION_MESSAGE,
  ConfigValues.UPDATE_FORCE_VERSION,
  ConfigValues.UPDATE_NOTIFY_VERSION,
];

const greenTariffLinksDefault = {
  de: "https://www.skarvo.example/de/klassen-tarife/green-fare.jsp",
  en: "https://www.skarvo.example/eu/classes-fares/green-fare.jsp",
};

/**
 * Configuration values are texts, so objects are kept here as JSON.
 */
const FALLBACKS: Partial<Record<ConfigKey, string>> = {
  [ConfigValues.FEATURE_SWITCHES]: "{}",
  [ConfigValues.TOUR_OPERATOR_USE_ALTEACODE]: "false",
  [ConfigValues.PRODUCT_STRINGS]: JSON.stringify(productStringsDefault),
  [ConfigValues.GREEN_TARIFF_LINKS]: JSON.stringify(greenTariffLinksDefault),
};

/** The value that this build gives a key, "" when it gives none. */
export const getConfigDefault = (key: ConfigKey): string => {
  const variable = getKeyByValue(ConfigValues, key);
  if (variable === undefined || KEYS_WITHOUT_DEFAULT.includes(key)) return "";
  // With || an empty build variable counts as missing, too; ?? would return it and hide the
  // fallback.
  return getBuildVariable(variable) || (FALLBACKS[key] ?? "");
};

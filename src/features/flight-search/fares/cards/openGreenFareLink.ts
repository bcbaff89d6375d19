/*
 * Opens the page whose address the config holds for the app's current language. The config value
 * is JSON text, parsed anew on each call; text that can't be read is logged, and a language
 * without a string entry ends quietly.
 */
import { isRecord } from "@/common/isRecord";
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { getCurrentLanguage, getSimpleLanguageCode } from "@/i18n/languages";
import { logger } from "@/services/platform/logging";
import { openLink } from "@/ui/components/outsideLinks";

const readAddresses = (text: string): Record<string, unknown> | undefined => {
  try {
    const addresses: unknown = JSON.parse(text);
    // Valid JSON of another shape counts as unreadable too, so the caller has a single case to
    // handle.
    return isRecord(addresses) ? addresses : undefined;
  } catch {
    return undefined;
  }
};

/** Asks before it opens the airline's page about fares that pay for the climate. */
export const openGreenFareLink = async () => {
  const addresses = readAddresses(getConfigValue(ConfigValues.GREEN_TARIFF_LINKS));
  if (!addresses) return logger.error("Could not parse green fare links");
  const url = addresses[getSimpleLanguageCode(getCurrentLanguage())];
  if (typeof url === "string") await openLink({ url });
};

import { mapAtMost } from "@/common/mapAtMost";
import { i18n } from "../instance";
import type { SimplifiedLanguageCodes } from "../languages";
import { type ClusterHashes, ContentType } from "./ContentType";
import { loadTranslations, saveTranslations } from "./clusterCache";
import { getTranslationHash, getTranslationServiceContent } from "./textService";

/**
 * For each language. Devices keep five or six connections to a server: with all clusters at once, gate and
 * check-in would wait behind them on a slow network.
 */
const REQUESTS_AT_ONCE = 2;

/** What went wrong has been recorded where it happened; here it only means that nothing came. */
const orNothing = <T>(work: Promise<T>) => work.catch(() => undefined);

/** Adds the cluster's texts and answers with the hash of those that the device now keeps. */
const loadCluster = async (
  language: SimplifiedLanguageCodes,
  type: ContentType,
  keptHash: string,
  servedHash: string,
): Promise<string> => {
  const isUnchanged = servedHash === keptHash;
  const keptTexts = isUnchanged ? await loadTranslations(language, type) : undefined;
  if (keptTexts) {
    i18n.addResourceBundle(language, type, keptTexts);
    return keptHash;
  }

  const texts = await orNothing(getTranslationServiceContent(language, type));
  if (!texts) return isUnchanged ? "" : keptHash;
  i18n.addResourceBundle(language, type, texts);
  const isKept = await orNothing(saveTranslations(language, type, texts).then(() => true));
  return isKept ? servedHash : "";
};

/**
 * Adds one language's texts of the text service, of which only changed or missing clusters are
 * requested. Answers with the hashes of what the device keeps, or with nothing when the service
 * doesn't tell its own. Never rejects.
 */
export const loadTextClusters = async (
  language: SimplifiedLanguageCodes,
  keptHashes: Partial<ClusterHashes> = {},
): Promise<ClusterHashes | undefined> => {
  const servedHashes = await orNothing(getTranslationHash(language));
  if (!servedHashes) return undefined;

  const hashes = await mapAtMost(REQUESTS_AT_ONCE, Object.values(ContentType), async (type) => {
    const servedHash = servedHashes[type];
    const hash = await loadCluster(
      language,
      type,
      keptHashes[type] ?? "",
      typeof servedHash === "string" ? servedHash : "",
    );
    return [type, hash] as const;
  });
  return Object.fromEntries(hashes) as ClusterHashes;
};

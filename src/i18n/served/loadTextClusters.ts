import { isRecord } from "@/common/isRecord";
import { logError } from "@/services/platform/logging";
import { persistentStorage } from "@/services/platform/storage";
import { i18n } from "../instance";
import type { SimplifiedLanguageCodes } from "../languages";
import { type ClusterHashes, ContentType } from "./ContentType";
import { getTranslationHash, getTranslationServiceContent } from "./textService";

/**
 * For each language. Devices keep five or six connections to a server: with all clusters at once, gate and
 * check-in would wait behind them on a slow network.
 */
const REQUESTS_AT_ONCE = 2;

/** What went wrong has been recorded where it happened; here it only means that nothing came. */
const orNothing = <T>(work: Promise<T>) => work.catch(() => undefined);

const getCacheKey = (language: SimplifiedLanguageCodes, type: ContentType) =>
  `@translations${language}${type.toLowerCase()}`;

/** The cluster as the device keeps it; nothing when it is missing or can't be read. */
const loadTranslations = async (language: SimplifiedLanguageCodes, type: ContentType) => {
  try {
    const text = await persistentStorage.getItem(getCacheKey(language, type));
    const texts: unknown = text ? JSON.parse(text) : undefined;
    return isRecord(texts) ? texts : undefined;
  } catch (error) {
    logError({ functionName: "loadTranslations", additionalInfo: { language, type }, error });
    return undefined;
  }
};

const saveTranslations = (
  language: SimplifiedLanguageCodes,
  type: ContentType,
  texts: Record<string, unknown>,
) => persistentStorage.setItem(getCacheKey(language, type), JSON.stringify(texts));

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

/** Works on the items side by side, but never on more of them than given. */
const mapAtMost = async <Item, Result>(
  atOnce: number,
  items: readonly Item[],
  work: (item: Item) => Promise<Result>,
): Promise<Result[]> => {
  const results: Result[] = [];
  const waiting = items.entries();
  const takeNext = async () => {
    for (const [place, item] of waiting) results[place] = await work(item);
  };
  await Promise.all(Array.from({ length: atOnce }, takeNext));
  return results;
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

import type { TextGroup } from "../../src/services/backend/content/localizationRecords";
import { servedTexts } from "./servedTexts";
import type { TextLanguage } from "./TextLanguage";

const read = (texts: TextGroup, path: string) =>
  path
    .split("/")
    .reduce<string | TextGroup | undefined>(
      (found, level) => (typeof found === "object" ? found[level] : undefined),
      texts,
    );

/** The text behind a content key ("airports/FRA"), in English where German lacks it. */
export const findText = (language: TextLanguage, cmsKey: string) => {
  const text = read(servedTexts[language], cmsKey) ?? read(servedTexts.en, cmsKey);
  if (typeof text !== "string") throw new Error(`The served texts lack "${cmsKey}".`);
  return text;
};

/** The texts of one family of content keys ("tariffs", "carts/errors"), by the rest of the key. */
export const listTexts = (language: TextLanguage, family: string): [id: string, text: string][] => {
  const group = read(servedTexts[language], family);
  return Object.entries(typeof group === "object" ? group : {}).flatMap(([id, text]) =>
    typeof text === "string" ? [[id, text]] : [],
  );
};

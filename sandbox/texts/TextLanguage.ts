export type TextLanguage = "en" | "de";

/** For a language tag ("de-CH"), a locale id ("de_CH") or a list of accepted languages; else English. */
export const toTextLanguage = (languages = ""): TextLanguage =>
  /^de(?![a-z])/i.test(languages) ? "de" : "en";

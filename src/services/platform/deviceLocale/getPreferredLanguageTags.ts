import { readLocales } from "./readLocales";

/** The tags of the languages that the user prefers, the best first; the app's own one, if it has one. */
export const getPreferredLanguageTags = () => readLocales().map(({ languageTag }) => languageTag);

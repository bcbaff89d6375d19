import { getLocales } from "expo-localization";

/** The tags of the languages that the user prefers, the best first; the app's own one, if it has one. */
export const getPreferredLanguageTags = () => getLocales().map(({ languageTag }) => languageTag);

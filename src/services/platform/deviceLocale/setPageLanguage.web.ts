/*
 * Sets the page's `lang` attribute, by which screen readers choose a voice.
 */
import type * as phone from "./setPageLanguage";

export const setPageLanguage: typeof phone.setPageLanguage = (language) => {
  document.documentElement.lang = language;
};

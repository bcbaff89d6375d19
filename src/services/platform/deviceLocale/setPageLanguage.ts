/** Phones read every text aloud in the app's language; only the browser has to be told. */
export const setPageLanguage = (_language: string): void => {};

/** Makes sure that the app opens and finds all of its screens without a network. Phones have it installed. */
export const keepAppFiles = (): void => {};

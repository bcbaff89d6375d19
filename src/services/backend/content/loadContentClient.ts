/** For what every start imports but asks only after the first screen. */
export const loadContentClient = async () =>
  (await import("./optimizelyApiClient")).optimizelyApiClient;

interface ApplicationSettings {
  get(key: string): unknown;
  set(key: string, value: boolean): void;
}

/** The app's page among the system's settings, which only iOS has. */
export const applicationSettings: ApplicationSettings = { get: () => undefined, set: () => {} };

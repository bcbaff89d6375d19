/** What an earlier start has left, of any version and not yet checked. */
export type StoredState = Record<string, unknown>;

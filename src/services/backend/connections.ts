interface BackendConnections {
  /** The installation's id as the store holds it. */
  getInstallationId: () => string;
  /** Resolves when the remote configuration has been fetched; requests wait for it. */
  waitForConfiguration: () => Promise<void>;
  /** Tells the user that a retry by hand has failed again. */
  showRetryFailedNotice: () => void;
}

let connections: BackendConnections = {
  getInstallationId: () => "",
  waitForConfiguration: async () => {},
  showRetryFailedNotice: () => {},
};

/** Hands over what lies further down in the app; called at start, before anything is drawn. */
export function connectBackend(given: Partial<BackendConnections>): void {
  connections = { ...connections, ...given };
}

export function getBackendConnections(): BackendConnections {
  return connections;
}

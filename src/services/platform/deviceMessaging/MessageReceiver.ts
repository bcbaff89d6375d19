/** Push messages of the airline's booking service. */
export interface MessageReceiver {
  /** What the system wants before it gives out a token. The name stands in the system's settings. */
  register(channelName: string): Promise<void>;
  /** The address under which this device gets its messages. A secret: its holder can read the inbox. */
  getToken(): Promise<string | undefined>;
  /** Calls back for each message that arrives while the app is open; returns the function that ends it. */
  subscribe(onMessage: () => void): () => void;
}

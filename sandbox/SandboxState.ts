import type { Cart } from "../src/services/backend/cart/records";
import type { Checkout } from "../src/services/backend/checkout/records";
import type { Fault } from "./faults";
import type { InboxMessage } from "./inbox";
import type { RecordedRequest } from "./recordRequests";
import type { AppRecord } from "./services/records";
import { buildTrips, type Trip } from "./trips";

export interface PushMessage {
  title: string;
  body: string;
}

export type PushListener = (message: PushMessage) => void;

/** Everything the services know. A reset replaces it whole; what one service writes, the others read. */
export interface SandboxState {
  trips: Trip[];
  /** By id. One that has become a booking is taken out. */
  carts: Map<string, Cart>;
  checkouts: Map<string, Checkout>;
  /** Remote configuration values set by a control call; null stands for a value that was taken away. */
  configChanges: Record<string, string | null>;
  faults: Fault[];
  requests: RecordedRequest[];
  records: AppRecord[];
  /** Everything the airline has written to its passengers, oldest first. */
  messages: InboxMessage[];
  /** The running apps. They stay connected through a reset. */
  pushListeners: Set<PushListener>;
}

export const createState = (pushListeners: Set<PushListener>): SandboxState => ({
  trips: buildTrips(),
  carts: new Map(),
  checkouts: new Map(),
  configChanges: {},
  faults: [],
  requests: [],
  records: [],
  messages: [],
  pushListeners,
});

export { addMessage } from "./addMessage";
export { announceCheckIn } from "./announceCheckIn";
export type { InboxMessage } from "./InboxMessage";

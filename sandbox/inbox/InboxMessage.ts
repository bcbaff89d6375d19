/** What a message may say beside its title and text: its kind, the booking it is about, where it leads. */
export interface MessagePayload {
  code?: string;
  bookingReference?: string;
  url?: string;
}

/** Every device has all messages, each device its own marks. */
export interface InboxMessage {
  id: string;
  title: string;
  body: string;
  payload?: MessagePayload;
  deliveredAt: string;
  /** When the devices, by their push tokens, have read it. */
  readAt: Map<string, string>;
  hiddenOn: Set<string>;
}

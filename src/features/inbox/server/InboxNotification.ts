/** A message as the service delivers it. Nothing but the listed fields is read, and each with care. */
export interface InboxNotification {
  id: string | number;
  readAt?: unknown;
  deliveryTime?: string;
  notificationMessage: {
    title: string;
    body: string;
    payload?: { code?: string; bookingReference?: string; url?: string } | null;
  };
}

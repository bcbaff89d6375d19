import { type Fitting, mark, recordOf, type Schema, text } from "@/common/schemas";
import { entriesOf } from "@/services/entriesOf";
import { readInboxEntryId } from "../InboxEntry";

const readNotification = recordOf(
  {
    id: readInboxEntryId,
    notificationMessage: recordOf(
      {},
      {
        title: text,
        body: text,
        payload: recordOf({}, { code: text, bookingReference: text, url: text }),
      },
    ),
  },
  { readAt: mark, deliveryTime: text },
);

/** A message as the service delivers it. Nothing but the listed fields is read. */
export type InboxNotification = Fitting<typeof readNotification>;

/** One that says nothing would be an empty row. */
const readTellingNotification: Schema<InboxNotification> = (value) => {
  const notification = readNotification(value);
  const { title, body } = notification?.notificationMessage ?? {};
  return title || body ? notification : undefined;
};

export const readNotifications = entriesOf("loadMessageTable", readTellingNotification);

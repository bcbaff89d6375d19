export { type InboxEntry, readInboxEntry } from "./InboxEntry";
export { type InboxState, inboxSlice } from "./inboxSlice";
export { loadInboxMessages } from "./loadInboxMessages";
export { type NotificationsState, notificationSlice } from "./notificationSlice";
export { useUpdatePushRegistration } from "./push-registration/useUpdatePushRegistration";

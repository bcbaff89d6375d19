/*
 * Declares the inbox's screens for navigation. Each screen's module is imported inside a function,
 * so loading this one doesn't load them.
 */
import { ModalScreen } from "@/navigation/routeNames";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";
import type { InboxEntry } from "./InboxEntry";

/**
 * Merges into the shared interface, which gives the message route its typed params; the modal
 * reads its entry from them.
 */
declare module "@/ui/navigation/RouteParams" {
  interface DeclaredParams {
    /** The message as it was when it was pressed. */
    [ModalScreen.InboxMessage]: { entry: InboxEntry };
  }
}

/** The root screen of the Inbox tab. */
export const InboxScreen = lazyScreen("InboxScreen", () => import("./messages/InboxScreen"));

export const InboxMessageModal = lazyScreen(
  "InboxMessageModal",
  () => import("./messages/InboxMessageModal"),
);

export const inboxModals: readonly RouteEntry[] = [
  { name: ModalScreen.InboxMessage, component: InboxMessageModal },
  {
    name: ModalScreen.PushNotifications,
    component: lazyScreen("NotificationModal", () => import("./NotificationModal")),
  },
];

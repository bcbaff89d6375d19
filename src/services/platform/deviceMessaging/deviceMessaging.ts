import {
  AndroidImportance,
  addNotificationReceivedListener,
  getDevicePushTokenAsync,
  setNotificationChannelAsync,
} from "expo-notifications";
import type { MessageReceiver } from "./MessageReceiver";

export const deviceMessaging: MessageReceiver = {
  /** Android 13 and later don't even ask for the permission while there is no channel. */
  register: async (name) => {
    await setNotificationChannelAsync("default", { name, importance: AndroidImportance.HIGH });
  },
  getToken: async () => {
    const { data } = await getDevicePushTokenAsync();
    return typeof data === "string" && data ? data : undefined;
  },
  subscribe: (onMessage) => {
    const subscription = addNotificationReceivedListener(() => onMessage());
    return () => subscription.remove();
  },
};

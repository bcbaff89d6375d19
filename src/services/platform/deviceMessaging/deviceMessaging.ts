import {
  AndroidImportance,
  addNotificationReceivedListener,
  getDevicePushTokenAsync,
  setNotificationChannelAsync,
} from "expo-notifications";
import { getBuildVariable } from "@/common/buildVariables";
import { wait } from "@/common/wait";
import { isAndroid } from "../platform";
import { getOwnToken } from "./getOwnToken";
import type { MessageReceiver } from "./MessageReceiver";

/** Without a network, iOS answers only when there is one again. */
const LONGEST_WAIT_FOR_TOKEN = 10_000;

export const deviceMessaging: MessageReceiver = {
  /** Android 13 and later don't even ask for the permission while there is no channel. */
  register: async (name) => {
    await setNotificationChannelAsync("default", { name, importance: AndroidImportance.HIGH });
  },
  getToken: async () => {
    // Android's tokens come from Firebase, which needs its file in the build.
    if (isAndroid && !getBuildVariable("GOOGLE_SERVICES_FILE")) return getOwnToken();
    const token = await Promise.race([getDevicePushTokenAsync(), wait(LONGEST_WAIT_FOR_TOKEN)]);
    return typeof token?.data === "string" && token.data ? token.data : undefined;
  },
  subscribe: (onMessage) => {
    const subscription = addNotificationReceivedListener(() => onMessage());
    return () => subscription.remove();
  },
};

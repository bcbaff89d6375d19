import {
  AndroidImportance,
  addNotificationReceivedListener,
  getDevicePushTokenAsync,
  setNotificationChannelAsync,
} from "expo-notifications";
import { getBuildVariable } from "@/common/buildVariables";
import { wait } from "@/common/wait";
import { isAndroid } from "./platform";
import { createRandomKey } from "./randomness";
import { getStoredText } from "./settings";

/** Push messages of the airline's booking service. */
export interface MessageReceiver {
  /** What the system wants before it gives out a token. The name stands in the system's settings. */
  register(channelName: string): Promise<void>;
  /** The address under which this device gets its messages. A secret: its holder can read the inbox. */
  getToken(): Promise<string | undefined>;
  /** Calls back for each message that arrives while the app is open; returns the function that ends it. */
  subscribe(onMessage: () => void): () => void;
}

/** Without a network, iOS answers only when there is one again. */
const LONGEST_WAIT_FOR_TOKEN = 10_000;

export const deviceMessaging: MessageReceiver = {
  /** Makes the channel of `app.config.ts`, in which Android shows what names none. */
  register: async (name) => {
    await setNotificationChannelAsync("default", { name, importance: AndroidImportance.HIGH });
  },
  getToken: async () => {
    // Android's tokens come from Firebase, which needs its file in the build. Without, nobody delivers
    // messages, and the inbox has a key of its own.
    if (isAndroid && !getBuildVariable("GOOGLE_SERVICES_FILE")) {
      return getStoredText("deviceMessaging", "token", createRandomKey);
    }
    const token = await Promise.race([getDevicePushTokenAsync(), wait(LONGEST_WAIT_FOR_TOKEN)]);
    return typeof token?.data === "string" && token.data ? token.data : undefined;
  },
  subscribe: (onMessage) => {
    const subscription = addNotificationReceivedListener(() => onMessage());
    return () => subscription.remove();
  },
};

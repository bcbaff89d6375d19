import { i18n } from "@/i18n/i18n";
import { deviceMessaging } from "@/services/platform/deviceMessaging";
import {
  DebugAttribute,
  digestSecret,
  logError,
  setDebugAttributes,
} from "@/services/platform/logging";

const register = async () => {
  try {
    await deviceMessaging.register(i18n.t("routes:push-notifications"));
  } catch (error) {
    logError({ functionName: "getPushToken>registerDeviceForRemoteMessages", error });
  }
};

/** Whoever has the token can read the inbox; by its digest support finds the device all the same. */
const tellCrashReporter = async (token: string) => {
  try {
    await setDebugAttributes({ [DebugAttribute.PUSH_TOKEN]: await digestSecret(token) });
  } catch (error) {
    logError({ functionName: "getPushToken>setDebugAttributes", error });
  }
};

/** The device's address for push messages, which is also the key of its inbox. Never fails. */
export const getPushToken = async (): Promise<string | undefined> => {
  await register();
  try {
    const token = await deviceMessaging.getToken();
    if (token) void tellCrashReporter(token);
    return token;
  } catch (error) {
    logError({ functionName: "getPushToken", error });
    return undefined;
  }
};

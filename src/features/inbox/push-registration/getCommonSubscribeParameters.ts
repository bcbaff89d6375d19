/*
 * Reads the push token and the platform, which registerFlights sends along with the flights. A
 * missing token throws, so the caller stops before any request is made.
 */
import type { DevicePlatform } from "@/services/backend/push-notifications/records";
import { marketingPush } from "@/services/platform/marketingPush";
import { selectByPlatform } from "@/services/platform/platform";

/** Who is to get the messages. */
export const getCommonSubscribeParameters = async () => {
  const pushToken = await marketingPush.getSystemToken();
  if (!pushToken) throw new Error("Unable to retrieve system token");
  const devicePlatform = selectByPlatform<DevicePlatform>({ ios: "ios", android: "android" });
  return { pushToken, devicePlatform };
};

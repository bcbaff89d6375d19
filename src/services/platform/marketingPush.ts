import { deviceMessaging } from "./deviceMessaging";
import { installation, type PushKit } from "./marketingInstallation";

/** Until the kit is connected here, its messages would reach the device under the device's own token. */
export const marketingPush: PushKit = {
  ...installation,
  getSystemToken: deviceMessaging.getToken,
};

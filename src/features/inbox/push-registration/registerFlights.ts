import { pushNotificationsApi } from "@/services/backend/push-notifications/pushNotificationsApi";
import type { BookedFlightSegment } from "@/services/backend/push-notifications/records";
import { logError } from "@/services/platform/logging";
import { getCommonSubscribeParameters } from "./getCommonSubscribeParameters";

const HOOK = "useUpdatePushRegistration";

/** Tells the push service which flights this device wants to hear of. False, and recorded, when that fails. */
export const registerFlights = async (
  bookedFlightSegments: BookedFlightSegment[],
): Promise<boolean> => {
  const parameters = await getCommonSubscribeParameters().catch((error: unknown) =>
    logError({ functionName: `${HOOK}/getCommonSubscribeParameters`, error }),
  );
  if (!parameters) return false;
  try {
    await pushNotificationsApi.createPushNotificationRegistration({
      ...parameters,
      bookedFlightSegments,
    });
    return true;
  } catch (error) {
    // The token and the flights' file keys stay out of the record.
    const { devicePlatform } = parameters;
    logError({
      functionName: `${HOOK}/createPushNotificationRegistration`,
      error,
      additionalInfo: { devicePlatform, flights: bookedFlightSegments.length },
    });
    return false;
  }
};

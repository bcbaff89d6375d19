import { pushNotificationsApi } from "@/services/backend/push-notifications/pushNotificationsApi";
import type { BookedFlightSegment } from "@/services/backend/push-notifications/records";
import { logError } from "@/services/platform/logging";
import { getCommonSubscribeParameters } from "./getCommonSubscribeParameters";

const HOOK = "useUpdatePushRegistration";

/** Tells the push service which flights this device wants to hear of. Failures are only recorded. */
export const registerFlights = async (bookedFlightSegments: BookedFlightSegment[]) => {
  const parameters = await getCommonSubscribeParameters().catch((error: unknown) =>
    logError({ functionName: `${HOOK}/getCommonSubscribeParameters`, error }),
  );
  if (!parameters) return;
  try {
    await pushNotificationsApi.createPushNotificationRegistration({
      ...parameters,
      bookedFlightSegments,
    });
  } catch (error) {
    // The token and the flights' file keys stay out of the record.
    const { devicePlatform } = parameters;
    logError({
      functionName: `${HOOK}/createPushNotificationRegistration`,
      error,
      additionalInfo: { devicePlatform, flights: bookedFlightSegments.length },
    });
  }
};

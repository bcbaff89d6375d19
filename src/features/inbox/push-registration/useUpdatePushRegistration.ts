import { useEffect } from "react";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import type { BookedFlightSegment } from "@/services/backend/push-notifications/records";
import { logError } from "@/services/platform/logging";
import { useBookedFlightSegments } from "./useBookedFlightSegments";

let lastRegistration = Promise.resolve();

/** One after the other: the list that arrives last is the one that counts. */
const register = (segments: BookedFlightSegment[]) => {
  lastRegistration = lastRegistration
    .then(async () => {
      const { registerFlights } = await import("./registerFlights");
      await registerFlights(segments);
    })
    .catch((error) => logError({ functionName: "useUpdatePushRegistration", error }));
};

/** Registers the booked flights at each start and whenever their number changes. */
export const useUpdatePushRegistration = (): void => {
  const segments = useBookedFlightSegments();
  const newestSegments = useNewestRef(segments);
  const count = segments?.length;

  useEffect(() => {
    if (count !== undefined && newestSegments.current) register(newestSegments.current);
  }, [count, newestSegments]);
};

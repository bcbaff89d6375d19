import { useEffect } from "react";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import type { BookedFlightSegment } from "@/services/backend/push-notifications/records";
import { useAppIsActive } from "@/services/platform/appState";
import { logError } from "@/services/platform/logging";
import { useBookedFlightSegments } from "./useBookedFlightSegments";

let lastRegistration = Promise.resolve();
let hasFailed = false;

/** One after the other: the list that arrives last is the one that counts. */
const register = (segments: BookedFlightSegment[]) => {
  lastRegistration = lastRegistration.then(async () => {
    try {
      const { registerFlights } = await import("./registerFlights");
      hasFailed = !(await registerFlights(segments));
    } catch (error) {
      hasFailed = true;
      logError({ functionName: "useUpdatePushRegistration", error });
    }
  });
};

/** The order of the bookings changes with what is read of them, the flights don't. */
const describe = (segments: readonly BookedFlightSegment[]) =>
  segments
    .map((segment) => JSON.stringify(segment))
    .sort()
    .join();

/**
 * Registers the booked flights at each start and whenever one of them changes, and again on the return to
 * the app when that has failed.
 */
export const useUpdatePushRegistration = (): void => {
  const segments = useBookedFlightSegments();
  const newestSegments = useNewestRef(segments);
  const flights = segments && describe(segments);

  useEffect(() => {
    if (flights !== undefined && newestSegments.current) register(newestSegments.current);
  }, [flights, newestSegments]);

  useAppIsActive(() => {
    if (!hasFailed || !newestSegments.current) return;
    hasFailed = false;
    register(newestSegments.current);
  });
};

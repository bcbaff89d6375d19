/*
 * Keeps the passenger's position and the state of the location permission for the airport search.
 * A check runs on opening and whenever the app becomes active; if the permission is held, it
 * continues into the same request that the passenger can start by hand, only silently. A shared
 * busy flag keeps the focus that returns from a system question from starting another check. The
 * request ends by storing a position, offering the settings, or turning the switch off.
 */
import { useEffect, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { AnalyticsAction, AnalyticsEvent } from "@/services/platform/analytics";
import { useAppIsActive } from "@/services/platform/appState";
import { getUserLocation } from "@/services/platform/location";
import { logError } from "@/services/platform/logging";
import { isHeld, locationPermission, type PermissionResult } from "@/services/platform/permissions";
import { openSettingsAlert, SettingsType, showToastOrAlert } from "@/ui/components/notices";
import { useAnalyticsScreenContext } from "@/ui/components/tracking";
import { toGeoLocation } from "../airports/airportRules";

/** A refusal that comes faster isn't the passenger's: the system didn't ask. */
const FASTEST_ANSWER_IN_MILLISECONDS = 800;

/**
 * Results without an entry here are reported by check as a denial.
 */
const categories: Partial<Record<PermissionResult, string>> = {
  granted: "location_access_granted",
  limited: "location_access_limited",
};

const checkPermission = async (): Promise<PermissionResult> => {
  // A check that throws becomes an ordinary result, so the caller still reports it and treats it
  // as not held.
  try {
    return await locationPermission.check();
  } catch (error) {
    logError({ functionName: "requestLocation>checkPermission", error });
    return "unavailable";
  }
};

/** Where the passenger is, as soon as the app may know. */
export const useGeoLocation = () => {
  const { t } = useTranslation();
  const log = useNewestRef(useAnalyticsScreenContext().log);
  const [permission, setPermission] = useState(false);
  const [geoLocation, setGeoLocation] = useState("");
  const [uiToggle, setUiToggle] = useState(false);
  // A ref, because the activity callback has to see the change at once and not after the next
  // render.
  const isBusy = useRef(false);
  const switchOff = () => setUiToggle(false);

  const request = async (isAskedFor = true) => {
    isBusy.current = true;
    let statusBefore: PermissionResult | undefined;
    try {
      statusBefore = await locationPermission.check();
      const start = performance.now();
      // Even with nothing to ask, Android's question takes the focus, whose return checks again.
      const status = isHeld(statusBefore) ? statusBefore : await locationPermission.request();
      // Matters only for a blocked result. Blocked after 300 ms means no question was shown, so
      // the settings are offered; blocked after 3000 ms, when it wasn't blocked before, is a fresh
      // refusal and is left alone.
      const wasAsked = performance.now() - start >= FASTEST_ANSWER_IN_MILLISECONDS;

      if (isHeld(status)) {
        // Awaited before any state is set, so a failed read leaves the earlier permission and
        // position as they were. The flag tells whether the passenger asked, which decides if the
        // device may put a question.
        const location = toGeoLocation(await getUserLocation(isAskedFor));
        setPermission(true);
        setGeoLocation(location);
        switchOff();
      } else if (status === "blocked" && (statusBefore === "blocked" || !wasAsked)) {
        // The switch isn't turned off here but handed to the alert as its callbacks.
        openSettingsAlert(SettingsType.Location, switchOff, switchOff);
      } else {
        switchOff();
      }
    } catch (error) {
      logError({
        functionName: "requestLocation>getCurrentPosition",
        error,
        additionalInfo: `permission before request: ${statusBefore}`,
      });
      // A silent read that fails only turns the switch off and is logged; the message is kept for
      // a request made by hand.
      switchOff();
      if (isAskedFor)
        showToastOrAlert({ message: t("errorMessages:error_nearby_airports_default") });
    } finally {
      // Runs after success, refusal and failure alike, so that later returns to the app can check
      // again.
      isBusy.current = false;
    }
  };

  const check = async () => {
    // After a refusal it stays busy: only the switch asks again.
    isBusy.current = true;
    const status = await checkPermission();
    log.current({
      event: AnalyticsEvent.PopUp,
      category: categories[status] ?? "location_access_deny",
      action: AnalyticsAction.Select,
    });
    // Passing false marks the read as not asked for; the busy flag is then freed by the request's
    // own ending.
    if (isHeld(status)) await request(false);
    else setPermission(false);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening of the screen
  useEffect(() => void check(), []);
  // A return during a running request is dropped, not queued.
  useAppIsActive(() => {
    if (!isBusy.current) void check();
  });

  return { permission, geoLocation, uiToggle, setUiToggle, request };
};

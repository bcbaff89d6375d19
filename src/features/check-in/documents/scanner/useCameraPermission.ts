import { useRef } from "react";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import { logError } from "@/services/platform/logging";
import { cameraPermission, isHeld } from "@/services/platform/permissions";
import { showCameraAccessAlert } from "./cameraAccessAlert";

/**
 * Asks for the camera where that is still open. Whoever has just refused it for good isn't told so at
 * once, but at the next attempt.
 */
export const useCameraPermission = () => {
  const { t } = useCmsTranslation();
  const hasJustRefused = useRef(false);

  const findOut = async () => {
    const known = await cameraPermission.check();
    if (isHeld(known) || known === "blocked") return known;
    const answer = await cameraPermission.request();
    const isToldLater = answer === "blocked" && !hasJustRefused.current;
    hasJustRefused.current = answer === "blocked";
    return isToldLater ? "denied" : answer;
  };

  /** Whether the camera may be used. */
  const handleCameraPermission = async (): Promise<boolean> => {
    const result = await findOut().catch((error: unknown) => {
      logError({ functionName: "handleCameraPermission", error });
      return "unavailable" as const;
    });
    if (isHeld(result)) hasJustRefused.current = false;
    if (result === "blocked" || result === "unavailable") showCameraAccessAlert(t);
    return isHeld(result);
  };

  return { handleCameraPermission };
};

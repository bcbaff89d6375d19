import { showDialog } from "@/services/platform/dialog";
import { openAppSettings } from "@/services/platform/permissions";

/** For whoever can't scan because the camera is out of reach. */
export const showCameraAccessAlert = (t: (key: string) => string): void =>
  showDialog({
    title: "",
    message: t("passportScanOverviewStep/noCameraAccess"),
    buttons: [
      { text: t("buttons/cancel"), style: "cancel" },
      { text: t("buttons/openSettings"), isPreferred: true, onPress: openAppSettings },
    ],
  });

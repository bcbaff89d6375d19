/*
 * Listens to the wallet's reports and, on Android, answers a cancelled add with an offer to
 * download the file instead. The listener only stores the report; a second effect acts on it with
 * the current address.
 */
import { useEffect, useState } from "react";
import { i18n } from "@/i18n/i18n";
import { showDialog } from "@/services/platform/dialog";
import { logDebugInfo } from "@/services/platform/logging";
import { isAndroid } from "@/services/platform/platform";
import {
  type AddPassResult,
  claimCancelledAdd,
  RNPassCoreEventEmitter,
} from "@/services/platform/wallet";
import { openLink } from "@/ui/components/outsideLinks";

const offerDownload = (url: string | undefined) =>
  showDialog({
    title: i18n.t("general:alert"),
    message: i18n.t("general:add_boarding_pass_cancelled"),
    buttons: [
      { text: i18n.t("general:ok") },
      { text: i18n.t("general:download"), onPress: () => void openLink({ url }) },
      { text: i18n.t("general:cancel"), style: "cancel" },
    ],
  });

/** Offers the download when the add of this pass file was cancelled. Gives the wallet's last report. */
export const useHandleAddPassResult = (url?: string): AddPassResult | undefined => {
  const [result, setResult] = useState<AddPassResult>();

  useEffect(() => {
    const subscription = RNPassCoreEventEmitter.addListener("addPassResult", setResult);
    // Without this, each card that was ever mounted would go on listening.
    return () => subscription.remove();
  }, []);

  useEffect(() => {
    if (!result) return;
    void logDebugInfo({ functionName: "useHandleAddPassResult", result });
    // Each mounted card hears the same report, and the claim tells whose add it was. It comes
    // last, so nothing is claimed for other platforms or results.
    if (isAndroid && result.status === "cancelled" && claimCancelledAdd(url)) offerDownload(url);
  }, [result, url]);

  return result;
};

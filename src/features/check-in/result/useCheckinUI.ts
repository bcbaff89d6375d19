import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { translateMessageCodeError } from "../flow/translateMessageCodeError";
import { normalizeCheckinResponse } from "./normalizeCheckinResponse";
import { useCheckin } from "./useCheckin";

/** Checks in as soon as the calling screen opens, and tells what has come of it. */
export const useCheckinUI = ({ deliveryId }: { deliveryId: string }) => {
  const { t } = useTranslation("oci");
  const { t: translateResult } = useTranslation("oci", { keyPrefix: "success" });
  const { checkin, retry, result, isRefused, ...progress } = useCheckin({ deliveryId });

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, whatever changes meanwhile
  useEffect(() => {
    // The failure is part of the progress.
    checkin().catch(() => {});
  }, []);

  return {
    ...progress,
    /** Rejects when it fails again; the first failure stays. */
    retryCheckin: retry,
    normalizedData: result && normalizeCheckinResponse(result, translateResult),
    businessErrorContent:
      result && isRefused ? translateMessageCodeError(result.delivery.messageCodes, t) : undefined,
    bookingRef: result?.delivery.items[0]?.recordLocator,
  };
};

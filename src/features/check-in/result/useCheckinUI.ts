import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { translateMessageCodeError } from "../flow/translateMessageCodeError";
import { isAnybodyCheckedIn } from "./checkInResult";
import { normalizeCheckinResponse } from "./normalizeCheckinResponse";
import { useCheckin } from "./useCheckin";

/** Checks in as soon as the calling screen opens, and tells what has come of it. */
export const useCheckinUI = ({ deliveryId }: { deliveryId: string }) => {
  const { t } = useTranslation("oci");
  const { t: translateResult } = useTranslation("oci", { keyPrefix: "success" });
  const { checkin, result, ...progress } = useCheckin({ deliveryId });

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, whatever changes meanwhile
  useEffect(() => checkin(), []);

  return {
    ...progress,
    normalizedData: result && normalizeCheckinResponse(result, translateResult),
    businessErrorContent:
      result && !isAnybodyCheckedIn(result)
        ? translateMessageCodeError(result.delivery.messageCodes, t)
        : undefined,
    bookingRef: result?.delivery.items[0]?.recordLocator,
  };
};

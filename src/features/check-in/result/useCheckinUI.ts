import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import type { CheckinResult } from "./checkInResult";
import { normalizeCheckinResponse } from "./normalizeCheckinResponse";
import { useCheckin } from "./useCheckin";

/** Checks in as soon as the calling screen opens, and tells what has come of it. */
export const useCheckinUI = ({ deliveryId }: { deliveryId: string }) => {
  const { t } = useTranslation("oci", { keyPrefix: "success" });
  const { checkin, retry, deliveryQuery, isRefetching, errorCode } = useCheckin({ deliveryId });
  const [isLoading, setIsLoading] = useState(false);
  const [error, setError] = useState<unknown>();
  const [rawResponse, setRawResponse] = useState<CheckinResult>();

  const show = (result: CheckinResult) => {
    setRawResponse(result);
    setError(undefined);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, whatever changes meanwhile
  useEffect(() => {
    setIsLoading(true);
    checkin()
      .then(show, setError)
      .finally(() => setIsLoading(false));
  }, []);

  return {
    isLoading,
    error,
    normalizedData: rawResponse && normalizeCheckinResponse(rawResponse, t),
    rawResponse,
    deliveryData: deliveryQuery.data,
    isRefetching,
    /** Rejects when it fails again; the first failure stays. */
    retryCheckin: async () => show(await retry()),
    errorCode,
  };
};

/*
 * Logs one event when the effect starts and one when it is cleaned up, both under the current
 * screen of `AnalyticsScreenProvider`. The props are read through a ref at the moment of logging,
 * so changed props cause no event of their own, and the closing event carries the newest ones.
 */
import { type RefObject, useEffect } from "react";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { getObjectEntries } from "@/common/objects";
import { isTruthyOrZero } from "@/common/truthiness";
import { AnalyticsAction, AnalyticsEvent, AnalyticsParam } from "@/services/platform/analytics";
import { useAnalyticsScreenContext } from "./AnalyticsScreenContext";

type BottomSheetAnalyticsProps = {
  category: string;
  otherParams?: object;
  /** Holds who travels, as a text for analytics. */
  paxRef?: RefObject<string | null | undefined>;
} & { [Key in keyof typeof AnalyticsParam]?: unknown };

/**
 * Translates props named like the keys of `AnalyticsParam` into parameter names: `FlightId:
 * "QV2184"` becomes `FLIGHT_ID: "QV2184"`. A 0 is kept, other empty values are dropped.
 */
const getParams = ({ otherParams, paxRef, ...props }: BottomSheetAnalyticsProps) => {
  const named = getObjectEntries(AnalyticsParam)
    .filter(([key]) => isTruthyOrZero(props[key]))
    .map(([key, param]) => [param, props[key]]);
  // Later entries win: `otherParams` over the named props, and the passenger over both.
  const params = {
    ...Object.fromEntries(named),
    ...otherParams,
    ...(paxRef?.current && { [AnalyticsParam.Pax]: paxRef.current }),
  };
  return Object.keys(params).length > 0 ? { otherParams: params } : {};
};

/** For the content of a bottom sheet: logs when it is shown and when it goes. */
export const useBottomSheetAnalyticsLogger = (props: BottomSheetAnalyticsProps) => {
  const { log } = useAnalyticsScreenContext();
  const newestProps = useNewestRef(props);

  useEffect(() => {
    const logAction = (action: AnalyticsAction) =>
      log({
        event: AnalyticsEvent.BottomSheet,
        category: newestProps.current.category,
        action,
        ...getParams(newestProps.current),
      });

    logAction(AnalyticsAction.Show);
    // Keeps the `log` it started with. When the screen name or the consent changes, the cleanup
    // therefore logs under the old state and the new effect under the new one.
    return () => logAction(AnalyticsAction.Shut);
  }, [log, newestProps]);
};

export { useAnalyticsScreenContext } from "./AnalyticsScreenContext";
export { AnalyticsScreenProvider } from "./AnalyticsScreenProvider";
export { createConcatenator } from "./createConcatenator";
export { getDefaultTrackingData } from "./getDefaultTrackingData";
export { type Identity, IdentityContext, useRouteAwareIdentityContext } from "./IdentityContext";
export { useBottomSheetAnalyticsLogger } from "./useBottomSheetAnalyticsLogger";
export { useMemoizedRecord } from "./useMemoizedRecord";
export { useSetAnalyticsScreen } from "./useSetAnalyticsScreen";
export { type TrackingProps, withTracking } from "./withTracking";

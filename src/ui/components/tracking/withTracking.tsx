import type { ComponentType } from "react";
import { AnalyticsParam } from "@/services/platform/analytics";
import { logger } from "@/services/platform/logging";
import { recordEvent } from "@/services/platform/records";
import { createConcatenator } from "./createConcatenator";
import { useRouteAwareIdentityContext } from "./IdentityContext";

export interface TrackingProps {
  identityTag?: string;
  trackingData?: object;
  /** Tracks the control outside every region too, under its own tag. */
  trackWithoutContext?: boolean;
}

const TRACKED_HANDLERS = ["onPress", "onBlur", "onFocus", "onValueChange"] as const;

type Handler = (...values: unknown[]) => unknown;

const logControlEvent = (name: string, params: object) => {
  logger.info(`${name}, ${JSON.stringify(params)}`);
  recordEvent(name, params);
};

/**
 * Lets a control report what is done with it, whatever the user has answered to tracking. In the
 * path of a control without an identity tag stands the component's display name, if it has one:
 * function names don't survive the release build.
 */
export const withTracking = <Props extends object>(Component: ComponentType<Props>) => {
  const { displayName = "" } = Component;

  const TrackedControl = (props: Props & TrackingProps) => {
    const region = useRouteAwareIdentityContext();
    const { identityTag, trackWithoutContext } = props;
    const place = region?.identityTag || (trackWithoutContext && identityTag);
    if (!place) return <Component {...props} />;

    const identity = createConcatenator(place, identityTag || displayName).join();
    const trackingData = { ...region?.data, ...props.trackingData };
    const track =
      (handlerName: string, handler: Handler): Handler =>
      (...values) => {
        logControlEvent(region?.eventName || handlerName, {
          [AnalyticsParam.EventScreen]: identity,
          [AnalyticsParam.Action]: handlerName,
          ...trackingData,
        });
        return handler(...values);
      };

    const handlers = Object.fromEntries(
      TRACKED_HANDLERS.flatMap((name) => {
        const handler = (props as Partial<Record<string, unknown>>)[name];
        return typeof handler === "function" ? [[name, track(name, handler as Handler)]] : [];
      }),
    );
    return <Component {...props} {...handlers} trackingData={trackingData} />;
  };

  TrackedControl.displayName = `withTracking(${displayName})`;
  return TrackedControl;
};

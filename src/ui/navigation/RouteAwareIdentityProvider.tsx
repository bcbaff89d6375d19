import { type PropsWithChildren, useMemo } from "react";
import { commonOciAnalyticsScreenData } from "@/services/platform/analytics";
import {
  createConcatenator,
  type Identity,
  IdentityContext,
  useMemoizedRecord,
  useRouteAwareIdentityContext,
  useSetAnalyticsScreen,
} from "@/ui/components/tracking";
import { composeRoutePathString } from "./composeRoutePathString";
import { navigationRef } from "./navigationRef";

const getRoutePath = () =>
  navigationRef.isReady()
    ? composeRoutePathString(navigationRef.getRootState()?.routes ?? [])
    : undefined;

/**
 * A region of a screen: adds its tag to the path under which the controls inside are tracked, and
 * reports that path as the screen's name. The outermost region begins with the open routes, as they
 * are when it appears.
 */
export const RouteAwareIdentityProvider = ({
  identityTag,
  data,
  eventName,
  children,
}: PropsWithChildren<Partial<Identity>>) => {
  const parent = useRouteAwareIdentityContext();
  const ownData = useMemoizedRecord(data);

  const identity = useMemo<Identity>(
    () => ({
      identityTag: createConcatenator(parent?.identityTag || getRoutePath(), identityTag).join(),
      data: { ...parent?.data, ...ownData },
      eventName: eventName ?? parent?.eventName,
    }),
    [parent, identityTag, ownData, eventName],
  );

  useSetAnalyticsScreen(identity.identityTag ?? "", {
    ...commonOciAnalyticsScreenData,
    ...identity.data,
  });
  return <IdentityContext value={identity}>{children}</IdentityContext>;
};

import { type PropsWithChildren, useMemo } from "react";
import { capitalizeFirstLetter } from "@/common/names";
import { commonOciAnalyticsScreenData } from "@/services/platform/analytics";
import {
  createConcatenator,
  type Identity,
  IdentityContext,
  useMemoizedRecord,
  useRouteAwareIdentityContext,
  useSetAnalyticsScreen,
} from "@/ui/components/tracking";
import { navigationRef } from "./navigationRef";

interface NamedRoute {
  name: string;
}

/** The routes as one identifier: "tab-navigation" and "online-check-in" give "TabNavigation_OnlineCheckIn". */
const composeRoutePathString = (routes: NamedRoute | readonly NamedRoute[]) =>
  [routes]
    .flat()
    .map(({ name }) => name.split("-").map(capitalizeFirstLetter).join(""))
    .join("_");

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

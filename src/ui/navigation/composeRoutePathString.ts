import { capitalizeFirstLetter } from "@/common/names";

interface NamedRoute {
  name: string;
}

/** The routes as one identifier: "tab-navigation" and "online-check-in" give "TabNavigation_OnlineCheckIn". */
export const composeRoutePathString = (routes: NamedRoute | readonly NamedRoute[]) =>
  [routes]
    .flat()
    .map(({ name }) => name.split("-").map(capitalizeFirstLetter).join(""))
    .join("_");

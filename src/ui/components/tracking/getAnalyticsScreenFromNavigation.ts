/*
 * Turns a route name into an analytics screen: known names pass unchanged, the `BOOK` tab becomes
 * `BookingTab`, others give undefined.
 */
import { isValueOfObject } from "@/common/objects";
import { TabScreen } from "@/navigation/routeNames";
import { AnalyticsScreen } from "@/services/platform/analytics";

export const getAnalyticsScreenFromNavigation = (routeName: string) => {
  if (isValueOfObject(AnalyticsScreen, routeName)) return routeName;
  return routeName === TabScreen.BOOK ? AnalyticsScreen.BookingTab : undefined;
};

/*
 * Collects the routes that features offer into one list per tab, which the tab's stack registers
 * beside its root screen. An empty list leaves that tab with its root alone.
 */
import { DeveloperStackScreens } from "@/developer/screens";
import { bookingDetailRoute, flightHistoryRoute, flightRoutes } from "@/features/bookings/screens";
import { LegalWebScreens, moreRoutes, TravelInformationWebScreens } from "@/features/more/screens";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";
import { TabScreen } from "./routeNames";

/** The screens that open inside a tab, so that the tab bar stays, as the features contribute them. */
export const HomeStackScreens: readonly RouteEntry[] = [];
export const TravelStackScreens: readonly RouteEntry[] = [bookingDetailRoute, ...flightRoutes];
export const BookStackScreens: readonly RouteEntry[] = [];
export const InboxStackScreens: readonly RouteEntry[] = [];
/**
 * A route may open in another tab than its feature's own: flightHistoryRoute comes from the
 * bookings.
 */
export const MoreStackScreens: readonly RouteEntry[] = [
  ...moreRoutes,
  flightHistoryRoute,
  ...DeveloperStackScreens,
  ...LegalWebScreens,
  ...TravelInformationWebScreens,
];

/**
 * The Record type makes a new tab fail to compile until it has a list here.
 */
export const TabStackScreens: Record<TabScreen, readonly RouteEntry[]> = {
  [TabScreen.HOME]: HomeStackScreens,
  [TabScreen.TRAVEL]: TravelStackScreens,
  [TabScreen.BOOK]: BookStackScreens,
  [TabScreen.INBOX]: InboxStackScreens,
  [TabScreen.MORE]: MoreStackScreens,
};

import type { ComponentType } from "react";
import { TravelScreen } from "@/features/bookings/screens";
import { BookingTab } from "@/features/flight-search/screens";
import { HomeScreen } from "@/features/home/screens";
import { InboxScreen } from "@/features/inbox/screens";
import { MoreScreen } from "@/features/more/screens";
import { TabScreen } from "./routeNames";

/** The tabs, in the order of the tab bar, with the screens they open on. */
export const TabScreens: readonly { name: TabScreen; component: ComponentType }[] = [
  { name: TabScreen.HOME, component: HomeScreen },
  { name: TabScreen.TRAVEL, component: TravelScreen },
  { name: TabScreen.BOOK, component: BookingTab },
  { name: TabScreen.INBOX, component: InboxScreen },
  { name: TabScreen.MORE, component: MoreScreen },
];

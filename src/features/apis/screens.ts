/*
 * Registers the screens for passenger information with the navigation: their parameters as types
 * and their components as routes. The components are imported lazily, so a screen's code is loaded
 * when it is needed.
 */
import { i18n } from "@/i18n/i18n";
import { withReferenceTexts } from "@/i18n/withReferenceTexts";
import { StackScreen } from "@/navigation/routeNames";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";

/**
 * Merges into the interface of the navigation module, so each feature can declare its parameters
 * beside its own screens.
 */
declare module "@/ui/navigation/RouteParams" {
  interface DeclaredParams {
    /** By the booking number or the reservation code. */
    [StackScreen.ApisEntry]: { bookingRef: string };
    /**
     * The index picks the passenger's entry in the store; the booking is needed to find the
     * passenger and to return to the entry screen.
     */
    [StackScreen.ApisPassengerDetails]: { paxIndex: number; bookingRef: string };
    /**
     * Needs no booking, as the address belongs to the entry that is being filled in.
     */
    [StackScreen.ApisFirstDestinationAddress]: { paxIndex: number };
    [StackScreen.ApisContactDetail]: { bookingRef: string };
  }
}

/**
 * A function and not a constant, because the back title is translated at the moment of the call,
 * when the language has to be known. The passport and address screens are wrapped in
 * withReferenceTexts; the passport form takes its country list from such a text bundle.
 */
export const getApisStackScreens = (): RouteEntry[] => {
  const options = { headerBackTitle: i18n.t("routes:booking-detail") };
  return [
    {
      name: StackScreen.ApisEntry,
      component: lazyScreen("EntryScreen", () => import("./entry/EntryScreen")),
      options,
    },
    {
      name: StackScreen.ApisPassengerDetails,
      component: lazyScreen(
        "PassengerDetailsScreenFC",
        withReferenceTexts(() => import("./passport/PassengerDetailsScreenFC")),
      ),
    },
    {
      name: StackScreen.ApisFirstDestinationAddress,
      component: lazyScreen(
        "ApisFirstDestinationAddressScreen",
        withReferenceTexts(() => import("./address/ApisFirstDestinationAddressScreen")),
      ),
    },
    {
      name: StackScreen.ApisWhatIs,
      component: lazyScreen("WhatIsApisScreen", () => import("./entry/WhatIsApisScreen")),
    },
    {
      name: StackScreen.ApisContactDetail,
      component: lazyScreen("ContactDataForm", () => import("./contact/ContactDataForm")),
      options,
    },
  ];
};

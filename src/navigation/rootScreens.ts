import { boardingPassesRoute } from "@/features/boarding-passes/screens";
import { addBookingModals, flightModals } from "@/features/bookings/screens";
import {
  addPersonalDataRoute,
  legacyOnlineCheckinRoute,
  onlineCheckInModal,
} from "@/features/check-in/screens";
import { flightSearchAndBookModal } from "@/features/flight-search/screens";
import { inboxModals } from "@/features/inbox/screens";
import { newPlaneDetailsRoute } from "@/features/more/screens";
import { purchaseModals } from "@/features/purchase/screens";
import { i18n } from "@/i18n/i18n";
import type { GeneralMessageParams } from "@/ui/components/GeneralMessageModal";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";
import { ModalScreen } from "./routeNames";

declare module "@/ui/navigation/RouteParams" {
  interface DeclaredParams {
    [ModalScreen.GeneralMessage]: GeneralMessageParams;
  }
}

/** The screens above the tab bar, as the features contribute them. */

/** Registered only while the feature "apis" is switched on. */
export { getApisStackScreens } from "@/features/apis/screens";

export const getOtherStackScreens = (): RouteEntry[] =>
  [legacyOnlineCheckinRoute, newPlaneDetailsRoute].map((route) => ({
    ...route,
    options: { headerBackTitle: i18n.t("routes:booking-detail") },
  }));

/** Modals with a stack of their own, which draws their headers. */
export const ModalNavigators: readonly RouteEntry[] = [
  onlineCheckInModal,
  flightSearchAndBookModal,
];

/** Modals of a single screen. */
export const ModalScreens: readonly RouteEntry[] = [
  ...addBookingModals,
  ...flightModals,
  boardingPassesRoute,
  addPersonalDataRoute,
  ...inboxModals,
  ...purchaseModals,
  {
    name: ModalScreen.GeneralMessage,
    component: lazyScreen(
      "GeneralMessageModal",
      () => import("@/ui/components/GeneralMessageModal"),
    ),
  },
];

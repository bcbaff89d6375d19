import { withCheckInTexts, withReferenceTexts } from "@/i18n/withReferenceTexts";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";

/** Every step of a check-in works on one delivery. */
interface StepParams {
  deliveryId: string;
}

declare module "@/ui/navigation/RouteParams" {
  interface DeclaredParams {
    /** By the booking number or the reservation code. */
    [StackScreen.LegacyOnlineCheckin]: { bookingRef: string };
    /** The surname and the departure date find a booking that isn't stored. */
    [ModalScreen.OnlineCheckIn]: {
      bookingRef: string;
      fallbackSurname?: string;
      fallbackDepartureDate?: string;
    };
    [StackScreen.NonSchengenEntryScreen]: StepParams & {
      missingAcceptanceCriteriaTexts: string[];
      nextRoute: typeof StackScreen.PassengerSelection | typeof StackScreen.PersonalData;
    };
    /** `paxCount` is there from the start. */
    [StackScreen.PassengerSelection]: StepParams & { paxCount?: number };
    [StackScreen.PersonalData]: StepParams;
    /** The tag is the one that the header's buttons are tracked under. */
    [ModalScreen.AddPersonalDataModal]: StepParams & { paxId: string; identityTag?: string };
    [StackScreen.DangerousGoods]: StepParams;
    [StackScreen.OciEntryRegulations]: StepParams;
    [StackScreen.OnlineCheckInSuccessScreen]: StepParams;
  }
}

export const legacyOnlineCheckinRoute: RouteEntry = {
  name: StackScreen.LegacyOnlineCheckin,
  component: lazyScreen(
    "LegacyOnlineCheckinScreen",
    () => import("./web-check-in/LegacyOnlineCheckinScreen"),
  ),
};

export const OnlineCheckInScreen = lazyScreen(
  "OnlineCheckInNavigation",
  withCheckInTexts(() => import("./flow/OnlineCheckInNavigation")),
);

export const onlineCheckInModal: RouteEntry = {
  name: ModalScreen.OnlineCheckIn,
  component: OnlineCheckInScreen,
};

export const addPersonalDataRoute: RouteEntry = {
  name: ModalScreen.AddPersonalDataModal,
  component: lazyScreen(
    "AddPersonalDataModal",
    withReferenceTexts(() => import("./personal-data/AddPersonalDataModal")),
  ),
};

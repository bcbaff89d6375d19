import {
  PELORA_HOURS_BEFORE_CHECKIN_END,
  PELORA_HOURS_BEFORE_CHECKIN_START,
} from "@/common/constants";
import { FEATURE, useFeatureToggle } from "@/config/featureToggles";
import { type BookingLeg, isFlightCancelled, legCanCheckIn } from "@/features/bookings";
import { useBooking } from "@/features/bookings/shared";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { forgetSearches, getSearchKey } from "../delivery/forgetSearches";
import { useDeliveries } from "../delivery/useDeliveries";
import { useMissingAcceptanceCriteria } from "../delivery/useMissingAcceptanceCriteria";
import { usePeloraRedirection } from "./usePeloraRedirection";

export type LegToCheckIn = Pick<
  BookingLeg,
  "departure" | "estimatedDepartureTime" | "isCancelled" | "operationalState" | "_canCheckIn"
>;

const NO_PAX: DeliveryPax[] = [];

const PELORA_WINDOW = {
  hoursBeforeStart: PELORA_HOURS_BEFORE_CHECKIN_START,
  hoursBeforeEnd: PELORA_HOURS_BEFORE_CHECKIN_END,
};

/** Whether a passenger can check in, and the way to where that happens. */
export function useOciRedirection(bookingRef: string) {
  const navigation = useAppNavigation();
  const booking = useBooking(bookingRef);
  const { isPeloraRedirection, redirectToPelora } = usePeloraRedirection(bookingRef);
  const { delivery, error, isLoading, clearCache } = useDeliveries({ bookingRef });
  const { hasNonSchengenRequirements } = useMissingAcceptanceCriteria(delivery?.pax ?? NO_PAX);
  const [takesNonSchengenFlights] = useFeatureToggle(FEATURE.ociNonSchengen);

  const hasOwnFlow =
    delivery?.doRedirect === true && (takesNonSchengenFlights || !hasNonSchengenRequirements);

  /** The given reference goes on to the screen; it may be another one of the same booking. */
  function redirect(reference: string): void {
    if (isPeloraRedirection) {
      redirectToPelora();
    } else if (hasOwnFlow) {
      // The check-in would begin with an old answer and write it back.
      clearCache();
      if (reference !== bookingRef) forgetSearches(getSearchKey(reference));
      navigation.navigate(ModalScreen.OnlineCheckIn, { bookingRef: reference });
    } else {
      navigation.navigate(StackScreen.LegacyOnlineCheckin, { bookingRef: reference });
    }
  }

  function canCheckIn(leg: LegToCheckIn | undefined, apisRequired: boolean): boolean {
    // A refresh that finds the booking cancelled leaves its check-in marks as they were.
    if (!leg || isFlightCancelled(leg) || apisRequired || booking?.bookingDetails?.isCancelled) {
      return false;
    }
    if (typeof leg._canCheckIn === "boolean") return leg._canCheckIn;
    return isPeloraRedirection && legCanCheckIn(leg, PELORA_WINDOW);
  }

  return { error, isLoading, redirect, canCheckIn };
}

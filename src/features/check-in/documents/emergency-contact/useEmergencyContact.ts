import { StackScreen } from "@/navigation/routeNames";
import { logger } from "@/services/platform/logging";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import type { PassengerParams } from "../../delivery/PassengerParams";
import { formatPaxName } from "../../passengers/passengerRules";
import { useChoiceWrites } from "../frame/useChoiceWrites";

export const useEmergencyContact = (params: PassengerParams) => {
  const navigation = useAppNavigation();
  const { passenger, savePassenger, close, isMutationPending, errorCode } = useChoiceWrites(params);

  return {
    selectedPaxName: passenger ? formatPaxName(passenger) : "",
    addEmergencyContact: () => navigation.navigate(StackScreen.EditEmergencyContact, params),
    /** Takes the place of a contact that was given before. */
    declineAddingEmergencyContact: () => {
      if (!passenger) return close();
      savePassenger({ ...passenger, emergencyContact: { declined: true } }, (error) =>
        logger.error("Error removing emergency contact:", error),
      );
    },
    isMutationPending,
    errorCode,
  };
};

import { useTranslation } from "react-i18next";
import { addSpacesBetween } from "@/common/texts";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import { QueryWithExtensionsErrorCode } from "@/services/backend/queries/QueryWithExtensionsErrorCode";
import { showToastOrAlert } from "@/ui/components/notices";
import type { PassengerParams } from "./PassengerParams";
import { useDelivery } from "./useDelivery";

export interface WriteOptions {
  /** True: loads the delivery anew when the screen opens. */
  shouldFetchData?: boolean;
  /** What the notice says when a write has failed again, in place of the general text. */
  failedAgain?: { title?: string; message: string };
}

/**
 * Writes passengers of the delivery that the steps have loaded. `onSaved` isn't called once the
 * screen is left, so that a late answer closes nothing.
 */
export const usePassengerWrites = (
  { deliveryId, paxId }: PassengerParams,
  { shouldFetchData = false, failedAgain }: WriteOptions = {},
) => {
  const { t } = useTranslation("errorMessages");
  const { deliveryQuery, selectedPax, mutatePax, mutateMultiplePax, ...writes } = useDelivery({
    deliveryId,
    paxId,
    shouldFetchData,
  });
  const { isMutationPending, paxMutationErrorCode: errorCode } = writes;

  const createHandlers = (onSaved: () => void, onFailed?: (error: Error) => void) => ({
    onSuccess: () => onSaved(),
    onError: (error: Error) => {
      onFailed?.(error);
      // The banner of the failure before is still there and wouldn't tell of a new one.
      if (!errorCode) return;
      showToastOrAlert(
        failedAgain ?? {
          title: t("errorMessages:save_failed_again_title"),
          message: t("errorMessages:save_failed_again_body"),
        },
      );
    },
  });

  /** Only passengers who are selected have documents to give. */
  const passenger = selectedPax.find(({ id }) => id === paxId);

  return {
    pax: deliveryQuery.data?.pax ?? [],
    selectedPax,
    passenger,
    passengerName: addSpacesBetween([
      passenger?.firstName,
      passenger?.middleName,
      passenger?.lastName,
    ]),
    /** Takes the passenger of the modal whole, with the changes put in. */
    savePassenger: (changed: DeliveryPax, onSaved: () => void, onFailed?: (error: Error) => void) =>
      mutatePax(changed, createHandlers(onSaved, onFailed)),
    savePassengers: (passengers: DeliveryPax[], onSaved: () => void) =>
      mutateMultiplePax(passengers, createHandlers(onSaved)),
    isMutationPending,
    errorCode,
    /** While offline, the last write still waits for the connection. */
    canSave: !isMutationPending && errorCode !== QueryWithExtensionsErrorCode.Offline,
  };
};

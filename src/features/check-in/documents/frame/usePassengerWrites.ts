import { useTranslation } from "react-i18next";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import { showToastOrAlert } from "@/ui/components/notices";
import { useDelivery } from "../../delivery/useDelivery";
import type { PassengerParams } from "./PassengerParams";

/**
 * Writes passengers of the delivery that the steps have loaded. `onSaved` isn't called once the
 * screen is left, so that a late answer closes nothing.
 */
export const usePassengerWrites = ({ deliveryId, paxId }: PassengerParams) => {
  const { t } = useTranslation(["errorMessages", "oci"]);
  const { deliveryQuery, selectedPax, mutatePax, mutateMultiplePax, ...writes } = useDelivery({
    deliveryId,
    paxId,
    shouldFetchData: false,
  });
  const { isMutationPending, paxMutationErrorCode: errorCode } = writes;

  const createHandlers = (onSaved: () => void) => ({
    onSuccess: () => onSaved(),
    onError: () => {
      // The banner of the failure before is still there and wouldn't tell of a new one.
      if (!errorCode) return;
      showToastOrAlert({
        title: t("errorMessages:fetch_failed_again_title"),
        message: t("oci:fetch_failed_retry_later"),
      });
    },
  });

  return {
    pax: deliveryQuery.data?.pax ?? [],
    selectedPax,
    /** Only passengers who are selected have documents to give. */
    passenger: selectedPax.find(({ id }) => id === paxId),
    /** Takes the passenger of the modal whole, with the changes put in. */
    savePassenger: (passenger: DeliveryPax, onSaved: () => void) =>
      mutatePax(passenger, createHandlers(onSaved)),
    savePassengers: (passengers: DeliveryPax[], onSaved: () => void) =>
      mutateMultiplePax(passengers, createHandlers(onSaved)),
    isMutationPending,
    errorCode,
  };
};

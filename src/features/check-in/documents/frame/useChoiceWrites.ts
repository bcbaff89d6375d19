import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import type { PassengerParams } from "../../delivery/PassengerParams";
import { usePassengerWrites, type WriteOptions } from "../../delivery/usePassengerWrites";
import { useCloseDocumentModal } from "./useCloseDocumentModal";

/** For the first screen of a document modal, where an answer can be saved without a form. */
export const useChoiceWrites = (
  params: PassengerParams,
  failedAgain?: WriteOptions["failedAgain"],
) => {
  const navigation = useAppNavigation();
  const close = useCloseDocumentModal();
  const writes = usePassengerWrites(params, { shouldFetchData: true, failedAgain });

  /** Somebody who has gone on to a form meanwhile keeps it. */
  const closeUnlessLeft = () => {
    if (navigation.isFocused()) close();
  };

  return {
    passenger: writes.pax.find(({ id }) => id === params.paxId),
    savePassenger: (changed: DeliveryPax, onFailed?: (error: Error) => void) => {
      // The cards stay active while something is saved.
      if (!writes.isMutationPending) writes.savePassenger(changed, closeUnlessLeft, onFailed);
    },
    close,
    isMutationPending: writes.isMutationPending,
    errorCode: writes.errorCode,
  };
};

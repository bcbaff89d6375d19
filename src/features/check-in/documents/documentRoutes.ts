import type { RouteEntry } from "@/ui/navigation/RouteEntry";
import { destinationModal, regulatoryAddressStep } from "./destination/destinationRoutes";
import {
  addEmergencyContactModal,
  emergencyContactStep,
} from "./emergency-contact/emergencyContactRoutes";
import { addTsaPreCheckModal, tsaPreCheckStep } from "./tsa-pre-check/tsaPreCheckRoutes";

/** The steps that only some check-ins have; the step order says which. */
export const documentSteps: readonly RouteEntry[] = [
  regulatoryAddressStep,
  emergencyContactStep,
  tsaPreCheckStep,
];

/** Open over the steps, each for one passenger. */
export const documentModals: readonly RouteEntry[] = [
  destinationModal,
  addEmergencyContactModal,
  addTsaPreCheckModal,
];

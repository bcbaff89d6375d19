import type { RouteEntry } from "@/ui/navigation/RouteEntry";
import { additionalDocumentStep } from "./additional-document/additionalDocumentRoutes";
import { destinationModal, regulatoryAddressStep } from "./destination/destinationRoutes";
import {
  addEmergencyContactModal,
  emergencyContactStep,
} from "./emergency-contact/emergencyContactRoutes";
import { addTravelDocumentModal, travelDocumentStep } from "./travel-document/travelDocumentRoutes";
import { addTsaPreCheckModal, tsaPreCheckStep } from "./tsa-pre-check/tsaPreCheckRoutes";

/** The steps that only some check-ins have; the step order says which. */
export const documentSteps: readonly RouteEntry[] = [
  regulatoryAddressStep,
  emergencyContactStep,
  tsaPreCheckStep,
  travelDocumentStep,
  additionalDocumentStep,
];

/** Open over the steps, each for one passenger. */
export const documentModals: readonly RouteEntry[] = [
  destinationModal,
  addEmergencyContactModal,
  addTsaPreCheckModal,
  addTravelDocumentModal,
];

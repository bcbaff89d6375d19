export { CompartmentText, LoungeAccess } from "./BoardingPassStorePassenger";
export { getPassDate } from "./selection/getPassDate";
export {
  type FlightOfPass,
  selectBoardingPassesByBookingReference,
  selectBoardingPassesByBookingReferenceAndLeg,
  selectHasBoardingPassesByBookingReferenceAndLeg,
} from "./selection/selectBoardingPasses";
export { useHandleAddPassResult } from "./wallet/useHandleAddPassResult";

export { CompartmentText, LoungeAccess } from "./BoardingPassStorePassenger";
export { getFlightKey } from "./selection/flightKeys";
export { getPassDate } from "./selection/getPassDate";
export {
  type FlightOfPass,
  selectBoardingPassesByBookingReference,
  selectBoardingPassesByBookingReferenceAndLeg,
  selectHasBoardingPassesByBookingReferenceAndLeg,
} from "./selection/selectBoardingPasses";
export { useHandleAddPassResult } from "./wallet/useHandleAddPassResult";

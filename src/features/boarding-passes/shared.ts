export { CompartmentText, LoungeAccess } from "./BoardingPassStorePassenger";
export { getFlightKey } from "./selection/flightKeys";
export {
  type FlightOfPass,
  selectBoardingPassesByBookingReference,
  selectBoardingPassesByBookingReferenceAndLeg,
  selectHasBoardingPassesByBookingReferenceAndLeg,
} from "./selection/selectBoardingPasses";
export { useHandleAddPassResult } from "./wallet/useHandleAddPassResult";

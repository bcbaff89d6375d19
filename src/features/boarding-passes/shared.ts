export {
  type FlightOfPass,
  selectBoardingPassesByBookingReference,
  selectBoardingPassesByBookingReferenceAndLeg,
  selectHasBoardingPassesByBookingReferenceAndLeg,
} from "./selection/selectBoardingPasses";
export { useHandleAddPassResult } from "./wallet/useHandleAddPassResult";

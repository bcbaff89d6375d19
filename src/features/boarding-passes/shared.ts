export {
  type FlightOfPass,
  selectBoardingPassesByBookingReference,
  selectBoardingPassesByBookingReferenceAndLeg,
  selectHasBoardingPassesByBookingReferenceAndLeg,
} from "./selection/selectBoardingPasses";

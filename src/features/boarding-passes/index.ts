export {
  type BoardingPassStorePassenger,
  isBoardingPassStorePassenger,
  type PassData,
} from "./BoardingPassStorePassenger";
export { type BoardingPassState, boardingPassSlice } from "./boardingPassSlice";
export { generateBoardingPassId } from "./generateBoardingPassId";

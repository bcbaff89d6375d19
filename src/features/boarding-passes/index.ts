export { addBoardingPasses } from "./addBoardingPasses";
export { type BoardingPassPassenger, readBoardingPassPassengers } from "./BoardingPassPassenger";
export {
  type BoardingPassStorePassenger,
  type PassData,
  readBoardingPassStorePassenger,
} from "./BoardingPassStorePassenger";
export {
  type BoardingPassState,
  boardingPassActions,
  boardingPassSlice,
} from "./boardingPassSlice";
export { generateBoardingPassId } from "./generateBoardingPassId";

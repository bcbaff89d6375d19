export { addBoardingPasses } from "./addBoardingPasses";
export type { BoardingPassPassenger } from "./BoardingPassPassenger";
export {
  type BoardingPassStorePassenger,
  isBoardingPassStorePassenger,
  type PassData,
} from "./BoardingPassStorePassenger";
export {
  type BoardingPassState,
  boardingPassActions,
  boardingPassSlice,
} from "./boardingPassSlice";
export { generateBoardingPassId } from "./generateBoardingPassId";

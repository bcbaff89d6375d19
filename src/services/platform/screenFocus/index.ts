export { followScreens } from "./followScreens";

export { subscribeToNetwork } from "./subscribeToNetwork";

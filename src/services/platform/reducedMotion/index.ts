export { subscribeToReducedMotion } from "./subscribeToReducedMotion";

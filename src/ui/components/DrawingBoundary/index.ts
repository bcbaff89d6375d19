export { DrawingBoundary } from "./DrawingBoundary";
export { DrawingFailure } from "./DrawingFailure";

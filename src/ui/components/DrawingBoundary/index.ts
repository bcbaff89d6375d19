export { BackgroundBoundary } from "./BackgroundBoundary";
export { DrawingBoundary } from "./DrawingBoundary";
export { DrawingFailure } from "./DrawingFailure";
export { ScreenBoundary } from "./ScreenBoundary";

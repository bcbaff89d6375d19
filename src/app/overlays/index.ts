export { AlertBox } from "./AlertBox";
export { ErrorBoundary } from "./ErrorBoundary";
export { FallbackComponent } from "./FallbackComponent";
export { LoadingSpinnerOverlay } from "./LoadingSpinnerOverlay";

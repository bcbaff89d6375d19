export { ErrorBanner } from "./ErrorBanner";
export { ErrorView, type ErrorViewProps } from "./ErrorView";

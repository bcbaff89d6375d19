/*
 * Puts the error boundary outermost, so it surrounds the providers too.
 */
import { ErrorBoundary } from "./overlays";
import { StartedApplication } from "./StartedApplication";

export const Application = () => (
  <ErrorBoundary>
    <StartedApplication />
  </ErrorBoundary>
);

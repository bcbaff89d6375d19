import { Component, type ErrorInfo, type PropsWithChildren } from "react";
import { LogEvent, logAnalyticsEvent } from "@/services/platform/analytics";
import { logError } from "@/services/platform/logging";
import { hideSplashScreen } from "@/services/platform/splashScreen";
import { FallbackComponent } from "./FallbackComponent";

interface ErrorBoundaryState {
  hasError: boolean;
  error?: unknown;
}

/** When drawing fails, the error page takes the place of the whole app until it is started again. */
export class ErrorBoundary extends Component<PropsWithChildren, ErrorBoundaryState> {
  override state: ErrorBoundaryState = { hasError: false };

  static getDerivedStateFromError(error: unknown): ErrorBoundaryState {
    return { hasError: true, error };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    logAnalyticsEvent(LogEvent.UI_ERROR);
    logError({
      functionName: "ErrorBoundary>componentDidCatch",
      error,
      additionalInfo: String(componentStack),
    });
    void hideSplashScreen();
  }

  override render() {
    const { hasError, error } = this.state;
    return hasError ? <FallbackComponent error={error} /> : this.props.children;
  }
}

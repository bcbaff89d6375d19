/*
 * Catches errors that its children throw while React draws them, logs them and shows a fallback in
 * their place. The fallback can start a new attempt through `onTryAgain`, and so does a changed
 * `content`. Errors from event handlers or asynchronous code don't reach it.
 */
import { Component, type ComponentType, type ErrorInfo, type PropsWithChildren } from "react";
import { LogEvent, logAnalyticsEvent } from "@/services/platform/analytics";
import { logError } from "@/services/platform/logging";
import { DrawingFailure } from "./DrawingFailure";

interface DrawingBoundaryProps extends PropsWithChildren {
  /** Takes the place of children that can't be drawn. */
  Fallback?: ComponentType<{ error: unknown; onTryAgain: () => void }>;
  onError?: () => void;
  /** What the children show: they are drawn anew when it changes. */
  content?: unknown;
}

interface DrawingBoundaryState {
  hasError: boolean;
  error?: unknown;
}

/**
 * Names `error` explicitly because `setState` merges: otherwise the old error would stay in the
 * state.
 */
const intact: DrawingBoundaryState = { hasError: false, error: undefined };

/** Keeps a failure while drawing from taking everything around it along. */
export class DrawingBoundary extends Component<DrawingBoundaryProps, DrawingBoundaryState> {
  override state = intact;

  /**
   * `hasError` is kept apart from the error, since even undefined can be thrown.
   */
  static getDerivedStateFromError(error: unknown): DrawingBoundaryState {
    return { hasError: true, error };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    logAnalyticsEvent(LogEvent.UI_ERROR);
    logError({
      functionName: "ErrorBoundary>componentDidCatch",
      error,
      additionalInfo: String(componentStack),
    });
    this.props.onError?.();
  }

  override componentDidUpdate({ content }: DrawingBoundaryProps) {
    // Compared by identity. If the new attempt fails too, `content` is unchanged by then, so this
    // doesn't loop.
    if (this.state.hasError && content !== this.props.content) this.drawAgain();
  }

  /**
   * An arrow function, so that it keeps `this` when the fallback calls it.
   */
  drawAgain = () => this.setState(intact);

  override render() {
    const { children, Fallback = DrawingFailure } = this.props;
    const { hasError, error } = this.state;
    return hasError ? <Fallback error={error} onTryAgain={this.drawAgain} /> : children;
  }
}

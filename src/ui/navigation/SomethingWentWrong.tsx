import { AnalyticsScreen } from "@/services/platform/analytics";
import { ErrorBanner, ErrorView, type ErrorViewProps } from "@/ui/components/ErrorView";
import { RouteAwareIdentityProvider } from "./RouteAwareIdentityProvider";

export const ErrorViewSize = {
  /** A banner above a form. */
  Small: 25,
  /** Fills its place. */
  Large: 80,
} as const;
export type ErrorViewSize = (typeof ErrorViewSize)[keyof typeof ErrorViewSize];

export interface SomethingWentWrongProps extends ErrorViewProps {
  size?: ErrorViewSize;
}

/** The error view of every screen that loads from or saves to a server; the large one is tracked as a screen. */
export const SomethingWentWrong = ({
  size = ErrorViewSize.Large,
  children,
  ...props
}: SomethingWentWrongProps) => {
  if (size === ErrorViewSize.Small) return <ErrorBanner {...props} />;
  return (
    <RouteAwareIdentityProvider identityTag={AnalyticsScreen.OCIError}>
      <ErrorView {...props}>{children}</ErrorView>
    </RouteAwareIdentityProvider>
  );
};

import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { type ReactNode, Suspense } from "react";
import { ScreenBoundary } from "@/ui/components/DrawingBoundary";
import { AwaitedHeader } from "./AwaitedHeader";
import { LateLoadingIndicator } from "./LateLoadingIndicator";

interface AwaitedScreen {
  children: ReactNode;
  route?: { name: string };
  options?: Pick<NativeStackNavigationOptions, "headerShown" | "presentation">;
}

/**
 * The `screenLayout` of navigators with lazily loaded screens: their headers are there at once. A
 * screen that can't be drawn leaves headers, tabs and all other screens as they are.
 */
export const drawWhenLoaded = ({ children, route, options }: AwaitedScreen) => {
  const header = route && options?.headerShown === false && (
    <AwaitedHeader name={route.name} isModal={options.presentation === "modal"} />
  );

  return (
    <ScreenBoundary>
      <Suspense fallback={<LateLoadingIndicator header={header} />}>{children}</Suspense>
    </ScreenBoundary>
  );
};

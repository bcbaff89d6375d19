/*
 * Runs the start-up hooks and nests the providers around the navigation. The hooks begin with the
 * first render, even while nothing is drawn yet; the tree follows once the first text is ready,
 * and its inner part once the stored state is back. The end of the start-up is passed down to
 * `LateInit`, which loads the remaining services after the first drawing.
 */
import { PersistQueryClientProvider } from "@tanstack/react-query-persist-client";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { handleUnhandledAction } from "@/navigation/handleUnhandledAction";
import { StackNavigation } from "@/navigation/StackNavigation";
import { queryClient, queryPersistOptions } from "@/services/backend/queryClient";
import { ActionSheetHost } from "@/services/platform/actionSheet";
import { store } from "@/state/store";
import { BackgroundBoundary } from "@/ui/components/DrawingBoundary";
import { AnalyticsScreenProvider } from "@/ui/components/tracking";
import {
  DEFAULT_LIGHT_THEME,
  DEFAULT_NAV_LIGHT_THEME,
  ThemeProvider,
} from "@/ui/design-system/theme";
import { NavContainer } from "@/ui/navigation/NavContainer";
import { useDeepLinking } from "./appLinks";
import { CustomStatusBar } from "./CustomStatusBar";
import { initialMetrics } from "./initialMetrics";
import { LateInit } from "./LateInit";
import { AlertBox, LoadingSpinnerOverlay } from "./overlays";
import { StoredDataGate } from "./StoredDataGate";
import { ForceUpdateGate } from "./update";
import { useConnectivity } from "./useConnectivity";
import { useFirstTextReady } from "./useFirstTextReady";
import { useReturnToForeground } from "./useReturnToForeground";
import { useStartUp } from "./useStartUp";

/** The whole app, inside everything that its screens rely on. */
export const StartedApplication = () => {
  // These hooks run above the providers returned below, so they can't read the contexts that those
  // set up, such as the Redux store or the theme.
  const isFirstTextReady = useFirstTextReady();
  const isStartupCompleted = useStartUp();
  useConnectivity();
  useReturnToForeground();
  useDeepLinking();

  // Has to stay below all hooks, since React needs the same ones in each render. Start-up and link
  // handling go on while this returns null.
  if (!isFirstTextReady) return null;

  // The order of nesting matters: the store surrounds the gate for stored data, and the navigation
  // container surrounds the alert box, the spinner and `LateInit`. `ActionSheetHost` stands
  // outside the theme and the update gate, so it is there even when that gate holds back the
  // screens.
  return (
    <PersistQueryClientProvider client={queryClient} persistOptions={queryPersistOptions}>
      <Provider store={store}>
        <StoredDataGate>
          <SafeAreaProvider initialMetrics={initialMetrics}>
            <ThemeProvider initial={DEFAULT_LIGHT_THEME}>
              <ForceUpdateGate>
                <NavContainer
                  theme={DEFAULT_NAV_LIGHT_THEME}
                  onUnhandledAction={handleUnhandledAction}
                >
                  <CustomStatusBar />
                  <AnalyticsScreenProvider>
                    <StackNavigation />
                    <LateInit isStartupCompleted={isStartupCompleted} />
                  </AnalyticsScreenProvider>
                  <BackgroundBoundary>
                    <AlertBox />
                  </BackgroundBoundary>
                  <BackgroundBoundary>
                    <LoadingSpinnerOverlay />
                  </BackgroundBoundary>
                </NavContainer>
              </ForceUpdateGate>
            </ThemeProvider>
            <ActionSheetHost />
          </SafeAreaProvider>
        </StoredDataGate>
      </Provider>
    </PersistQueryClientProvider>
  );
};

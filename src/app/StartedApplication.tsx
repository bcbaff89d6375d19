import { BottomSheetModalProvider } from "@gorhom/bottom-sheet";
import { PersistQueryClientProvider } from "@tanstack/react-query-persist-client";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { handleUnhandledAction } from "@/navigation/handleUnhandledAction";
import { StackNavigation } from "@/navigation/StackNavigation";
import { queryClient, queryPersistOptions } from "@/services/backend/queryClient";
import { ActionSheetHost } from "@/services/platform/actionSheet";
import { store } from "@/state/store";
import { ConsentLayer } from "@/ui/components/consent";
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
import { AlertBox, LoadingSpinnerOverlay, NotificationBanner } from "./overlays";
import { StoredDataGate } from "./StoredDataGate";
import { ForceUpdateGate } from "./update";
import { useConnectivity } from "./useConnectivity";
import { useFirstTextReady } from "./useFirstTextReady";
import { useReturnToForeground } from "./useReturnToForeground";
import { useStartUp } from "./useStartUp";

const fillScreen = { flex: 1 };

/** The whole app, inside everything that its screens rely on. */
export const StartedApplication = () => {
  const isFirstTextReady = useFirstTextReady();
  const isStartupCompleted = useStartUp();
  useConnectivity();
  useReturnToForeground();
  useDeepLinking();

  if (!isFirstTextReady) return null;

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
                  <GestureHandlerRootView style={fillScreen}>
                    <CustomStatusBar />
                    <AnalyticsScreenProvider>
                      <BottomSheetModalProvider>
                        <StackNavigation />
                      </BottomSheetModalProvider>
                    </AnalyticsScreenProvider>
                  </GestureHandlerRootView>
                  <BackgroundBoundary>
                    <NotificationBanner />
                  </BackgroundBoundary>
                  <BackgroundBoundary>
                    <AlertBox />
                  </BackgroundBoundary>
                  <BackgroundBoundary>
                    <LoadingSpinnerOverlay />
                  </BackgroundBoundary>
                  <BackgroundBoundary>
                    <ConsentLayer />
                  </BackgroundBoundary>
                  <LateInit isStartupCompleted={isStartupCompleted} />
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

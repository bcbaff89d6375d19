import { QueryClientProvider } from "@tanstack/react-query";
import { render } from "@testing-library/react-native";
import type { ComponentProps, ReactElement } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { queryClient } from "@/services/backend/queryClient";
import { ActionSheetHost } from "@/services/platform/actionSheet";
import { AnalyticsScreenProvider } from "@/ui/components/tracking";
import { NavContainer } from "../NavContainer";

const phone = {
  frame: { x: 0, y: 0, width: 412, height: 915 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** For tests: a screen, or a navigator with several, inside all that the app gives them. */
export const renderScreen = (
  store: ComponentProps<typeof Provider>["store"],
  screens: ReactElement,
  { initialState }: Pick<ComponentProps<typeof NavContainer>, "initialState"> = {},
) =>
  render(
    <SafeAreaProvider initialMetrics={phone}>
      <Provider store={store}>
        <QueryClientProvider client={queryClient}>
          <AnalyticsScreenProvider>
            <NavContainer initialState={initialState}>{screens}</NavContainer>
          </AnalyticsScreenProvider>
          <ActionSheetHost />
        </QueryClientProvider>
      </Provider>
    </SafeAreaProvider>,
  );

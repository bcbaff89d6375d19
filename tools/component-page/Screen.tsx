/*
 * Gives its children a navigation stack with a single screen, so that components asking for the
 * current route or its options get an answer. The independent tree lets this container stand apart
 * from any navigation around it, and several can share a page. The browser's title is left alone.
 */
import { NavigationContainer, NavigationIndependentTree } from "@react-navigation/native";
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from "@react-navigation/native-stack";
import type { PropsWithChildren } from "react";
import { View } from "react-native";
import { AnalyticsScreenProvider } from "@/ui/components/tracking";
import { DEFAULT_NAV_LIGHT_THEME } from "@/ui/design-system/theme";

const Stack = createNativeStackNavigator();

interface ScreenProps {
  /**
   * The stack takes its size from its container, not from its content, so the height has to be
   * given.
   */
  height: number;
  options?: NativeStackNavigationOptions;
}

/** A screen of its own, for components that ask the navigation about theirs. */
export const Screen = ({
  height,
  options = { headerShown: false },
  children,
}: PropsWithChildren<ScreenProps>) => (
  <View style={{ height }}>
    <NavigationIndependentTree>
      <NavigationContainer theme={DEFAULT_NAV_LIGHT_THEME} documentTitle={{ enabled: false }}>
        <AnalyticsScreenProvider>
          <Stack.Navigator screenOptions={options}>
            <Stack.Screen name="screen">{() => children}</Stack.Screen>
          </Stack.Navigator>
        </AnalyticsScreenProvider>
      </NavigationContainer>
    </NavigationIndependentTree>
  </View>
);

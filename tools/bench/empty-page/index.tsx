/*
 * Registers a root component that shows one line of text inside a tab navigator, itself the only
 * screen of a native stack. The store, the query client and the providers around them hold no data
 * of their own; they are there so that their setup is part of the page's start.
 */
import "react-native-reanimated";
import { BottomSheetModalProvider } from "@gorhom/bottom-sheet";
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { configureStore } from "@reduxjs/toolkit";
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import axios from "axios";
import { registerRootComponent } from "expo";
import i18next from "i18next";
import { Text } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { SafeAreaProvider } from "react-native-safe-area-context";
import Svg from "react-native-svg";
import { Provider } from "react-redux";
import { z } from "zod";

/** The measure for the app: a page with one text, made with the same libraries. */
const Tabs = createBottomTabNavigator();
const Stack = createNativeStackNavigator();
/**
 * A store needs a reducer; this one gives an empty object for whatever action.
 */
const store = configureStore({ reducer: () => ({}) });
const queryClient = new QueryClient();
/**
 * Nothing calls these four. Naming them here and showing their count makes them used values, so a
 * bundler that drops unused imports has to keep them. The text reads "Empty page with 4 more
 * libraries".
 */
const toolkit = [axios, i18next, Svg, z];

const Screen = () => <Text>{`Empty page with ${toolkit.length} more libraries`}</Text>;
const Root = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Only tab" component={Screen} />
  </Tabs.Navigator>
);

// The sheet provider sits inside the gesture root, since bottom sheets depend on its gesture
// handling.
registerRootComponent(() => (
  <QueryClientProvider client={queryClient}>
    <Provider store={store}>
      <SafeAreaProvider>
        <GestureHandlerRootView>
          <NavigationContainer>
            <BottomSheetModalProvider>
              <Stack.Navigator>
                <Stack.Screen name="Root" component={Root} options={{ headerShown: false }} />
              </Stack.Navigator>
            </BottomSheetModalProvider>
          </NavigationContainer>
        </GestureHandlerRootView>
      </SafeAreaProvider>
    </Provider>
  </QueryClientProvider>
));

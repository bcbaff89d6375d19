/*
 * Wraps a native stack in StickyBottomLayout and draws its screens through drawWhenLoaded.
 */
import type { ParamListBase } from "@react-navigation/native";
import {
  createNativeStackNavigator,
  type NativeStackNavigatorProps,
} from "@react-navigation/native-stack";
import { drawWhenLoaded } from "../drawWhenLoaded";
import { StickyBottomLayout } from "./StickyBottomLayout";

const Stack = createNativeStackNavigator<ParamListBase>();

/**
 * A caller's `screenLayout` wins over the default, whereas its `layout` is replaced.
 */
export const NativeStackNavigatorWithStickyBottom = (props: NativeStackNavigatorProps) => (
  <Stack.Navigator
    screenLayout={drawWhenLoaded}
    {...props}
    layout={(stack) => <StickyBottomLayout {...stack} />}
  />
);

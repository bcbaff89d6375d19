import {
  createNavigatorFactory,
  type NavigationProp,
  type NavigatorTypeBagBase,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  type StaticConfig,
  type TypedNavigator,
} from "@react-navigation/native";
import {
  createNativeStackNavigator,
  type NativeStackNavigationEventMap,
  type NativeStackNavigatorProps,
} from "@react-navigation/native-stack";
import { drawWhenLoaded } from "../drawWhenLoaded";
import { StickyBottomLayout } from "./StickyBottomLayout";
import type { StickyBottomNavigationOptions } from "./StickyBottomNavigationOptions";

export type StickyBottomNavigationProp<
  ParamList extends ParamListBase = ParamListBase,
  RouteName extends keyof ParamList = string,
> = NavigationProp<
  ParamList,
  RouteName,
  string | undefined,
  StackNavigationState<ParamList>,
  StickyBottomNavigationOptions,
  NativeStackNavigationEventMap
> &
  StackActionHelpers<ParamList>;

const Stack = createNativeStackNavigator<ParamListBase>();

const NativeStackNavigatorWithStickyBottom = (props: NativeStackNavigatorProps) => (
  <Stack.Navigator
    screenLayout={drawWhenLoaded}
    {...props}
    layout={(stack) => <StickyBottomLayout {...stack} />}
  />
);

interface StickyBottomStackTypeBag<ParamList extends ParamListBase> extends NavigatorTypeBagBase {
  ParamList: ParamList;
  State: StackNavigationState<ParamList>;
  ScreenOptions: StickyBottomNavigationOptions;
  EventMap: NativeStackNavigationEventMap;
  NavigationList: {
    [RouteName in keyof ParamList]: StickyBottomNavigationProp<ParamList, RouteName>;
  };
  Navigator: typeof NativeStackNavigatorWithStickyBottom;
}

/** A native stack with an area at its bottom that stays while its screens come and go. */
export const createNativeStackNavigatorWithStickyBottom = <
  const ParamList extends ParamListBase,
  const TypeBag extends NavigatorTypeBagBase = StickyBottomStackTypeBag<ParamList>,
  const Config extends StaticConfig<TypeBag> = StaticConfig<TypeBag>,
>(
  config?: Config,
): TypedNavigator<TypeBag, Config> =>
  createNavigatorFactory(NativeStackNavigatorWithStickyBottom)(config);

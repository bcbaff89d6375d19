import type { NavigatorScreenParams, RouteProp } from "@react-navigation/native";
import type { ModalScreen, StackScreen, TabScreen } from "@/navigation/routeNames";

export type RouteName = TabScreen | StackScreen | ModalScreen;

type ScreenInTab = NestedRoute<Exclude<StackScreen, typeof StackScreen.TabNavigation>>;

/**
 * The parameters of all routes that take any. Each feature adds its own beside its route rows:
 * `declare module "@/ui/navigation/RouteParams" { interface DeclaredParams { … } }`.
 */
export interface DeclaredParams {
  [StackScreen.TabNavigation]: NestedRoute<TabScreen> | undefined;
  [TabScreen.HOME]: ScreenInTab | undefined;
  [TabScreen.TRAVEL]: ScreenInTab | undefined;
  [TabScreen.BOOK]: ScreenInTab | undefined;
  [TabScreen.INBOX]: ScreenInTab | undefined;
  [TabScreen.MORE]: ScreenInTab | undefined;
}

export type RouteParams = {
  [Name in RouteName]: Name extends keyof DeclaredParams ? DeclaredParams[Name] : undefined;
};

/** The parameters of a route with a stack of its own, which holds the named screens. */
export type NestedRoute<Name extends RouteName> = NavigatorScreenParams<Pick<RouteParams, Name>>;

/** A screen's own route, as its property `route` or from `useRoute<AppRoute<typeof StackScreen.…>>()`. */
export type AppRoute<Name extends RouteName> = RouteProp<RouteParams, Name>;

/** The routes that open without parameters, for menus. */
export type PlainRouteName = {
  [Name in RouteName]: undefined extends RouteParams[Name] ? Name : never;
}[RouteName];

/** Opens a route; the parameters may be left out where all routes in question allow it. */
export type OpenRoute<Options = never> = <Name extends RouteName>(
  name: Name,
  ...rest: [Name] extends [PlainRouteName]
    ? [params?: RouteParams[Name], options?: Options]
    : [params: RouteParams[Name], options?: Options]
) => void;

interface RouteOpeners {
  navigate: OpenRoute<{ merge?: boolean; pop?: boolean }>;
  push: OpenRoute;
  replace: OpenRoute;
  popTo: OpenRoute<{ merge?: boolean }>;
}

/** The library's own types refuse a name that is one of many, as menus have it. */
export type WithOpenRoute<Navigation> = Omit<Navigation, keyof RouteOpeners> & RouteOpeners;

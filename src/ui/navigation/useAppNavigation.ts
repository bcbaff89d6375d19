import { useNavigation } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import type { RouteParams, WithOpenRoute } from "./RouteParams";

type AppNavigation = WithOpenRoute<NativeStackNavigationProp<RouteParams>>;

/** The calling screen's navigation; outside every screen, that of the whole app. */
export const useAppNavigation = () => useNavigation<AppNavigation>();

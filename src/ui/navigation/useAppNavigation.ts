import { type ParamListBase, useNavigation } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";

/** The calling screen's navigation; outside every screen, that of the whole app. */
export const useAppNavigation = () => useNavigation<NativeStackNavigationProp<ParamListBase>>();

import type { LinkingOptions, ParamListBase } from "@react-navigation/native";

/** On the phone the system's back button already reaches the navigators. */
export const browserHistory: LinkingOptions<ParamListBase> | undefined = undefined;

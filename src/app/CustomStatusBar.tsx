import { StatusBar } from "expo-status-bar";
import { isAndroid } from "@/services/platform/platform";

/** Android draws the bar over the screens' own background; iOS needs none of this. */
export const CustomStatusBar = () => (isAndroid ? <StatusBar style="dark" /> : null);

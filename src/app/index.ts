import "react-native-reanimated";
import "./firstTextReady";
import { decode } from "base-64";
import { registerRootComponent } from "expo";
import { AppRegistry } from "react-native";
import { keepSplashScreen } from "@/services/platform/splashScreen";
import { Application } from "./Application";
import { connectLayers } from "./connectLayers";

connectLayers();
void keepSplashScreen();
globalThis.atob ??= decode;
AppRegistry.registerComponent("qm_mobile_app", () => Application);
registerRootComponent(Application);

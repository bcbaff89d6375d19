import "react-native-reanimated";
import { registerRootComponent } from "expo";
// After "expo", which brings the loader of everything that comes later, and before all that can wait.
import "./firstTextReady";
import { AppRegistry } from "react-native";
import { keepSplashScreen } from "@/services/platform/splashScreen";
import { Application } from "./Application";
import { connectLayers } from "./connectLayers";

connectLayers();
void keepSplashScreen();
AppRegistry.registerComponent("qm_mobile_app", () => Application);
registerRootComponent(Application);

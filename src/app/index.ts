import "react-native-reanimated";
import { decode } from "base-64";
import { registerRootComponent } from "expo";
import { AppRegistry } from "react-native";
import { Application } from "./Application";

AppRegistry.registerComponent("qm_mobile_app", () => Application);
registerRootComponent(Application);
globalThis.atob = decode;

/**
 * How the app starts:
 * 1. Texts and fonts are asked for while the rest is still being read (`firstTextReady`).
 * 2. With them `StartedApplication` draws the screens from what is stored (`storedDataShown`). The
 *    splash screen goes with the configuration, and a second later at the latest.
 * 3. Meanwhile `appStartUpProcess` fetches the configuration, for ten seconds at most
 *    (`configurationSettled`), and then goes on until the services have addresses (`servicesAddressed`).
 * 4. `LateInit` follows the first screen with all that can wait. Once the start-up process has ended
 *    (`screensReady`), `runInitialisation` takes its steps: the previous version's data
 *    (`oldDataImported`), the addresses, then consent, guest, messages, texts, tariffs and bookings.
 *    App links wait for `screensReady`, the addresses and the network, too.
 */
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

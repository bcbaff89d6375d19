import { registerRootComponent } from "expo";
import { Application } from "./Application";

registerRootComponent(Application);

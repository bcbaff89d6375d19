import { StackScreen } from "@/navigation/routeNames";
import { Spacer } from "@/ui/components/Spacer";
import { RouteList } from "./RouteList";

const pages = [
  { name: StackScreen.TravelUpdates, icon: "Clipboard" },
  { name: StackScreen.EntryRegulations, icon: "EntryRequirements" },
  { name: StackScreen.SafetyPrecautions, icon: "Coronainfo" },
] as const;

export const TravelInformationScreen = () => <RouteList routes={pages} header={Spacer} />;

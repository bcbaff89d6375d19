import { getBuildVariable } from "@/common/buildVariables";
import { ServerEnvironment } from "@/config/environments";
import { TabScreen } from "@/navigation/routeNames";
import { useAppSelector } from "@/state/hooks";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { askFirst } from "../askFirst";
import { runAction } from "../runAction";
import { ChoiceList } from "./ChoiceList";
import { switchEnvironment } from "./switchEnvironment";

const getTitle = (environment: ServerEnvironment) =>
  environment === getBuildVariable("ENV") ? `${environment} (from ENV)` : environment;

export const DeveloperSetEnvironmentScreen = () => {
  const { navigate } = useAppNavigation();
  const chosen = useAppSelector(({ system }) => system.selectedEnvironment);

  const choose = (environment: ServerEnvironment) =>
    askFirst(
      "general:sure_to_switch_env",
      () =>
        void runAction("switchEnvironment", async () => {
          await switchEnvironment(environment);
          navigate(TabScreen.HOME);
        }),
    );

  return (
    <ChoiceList
      values={Object.values(ServerEnvironment)}
      chosen={chosen}
      getTitle={getTitle}
      onChoose={choose}
    />
  );
};

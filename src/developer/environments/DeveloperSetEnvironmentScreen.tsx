/*
 * Lets a developer pick the server environment. The choice goes through a question first; then
 * personal data, encrypted storage and keychain are cleared around the change of the setting, and
 * the app shows the home tab.
 */
import { getBuildVariable } from "@/common/buildVariables";
import { ServerEnvironment } from "@/config/environments";
import { TabScreen } from "@/navigation/routeNames";
import { resetKeychain } from "@/services/backend/guest-account/credentials";
import { logError } from "@/services/platform/logging";
import { encryptedStorage } from "@/services/platform/storage";
import { useAppSelector } from "@/state/hooks";
import { store } from "@/state/store";
import { systemSlice } from "@/state/system/systemSlice";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { askFirst } from "../askFirst";
import { resetPersonalData } from "../resetStores";
import { runAction } from "../runAction";
import { ChoiceList } from "./ChoiceList";

/**
 * Marks the environment the build was made with, which may differ from the ticked one.
 */
const getTitle = (environment: ServerEnvironment) =>
  environment === getBuildVariable("ENV") ? `${environment} (from ENV)` : environment;

/** Nothing of one environment is known in another: neither bookings nor the guest's account. */
const switchEnvironment = async (environment: ServerEnvironment): Promise<void> => {
  resetPersonalData();
  store.dispatch(systemSlice.actions.setEnv(environment));
  // A rejection here ends the switch early: the new environment is already set, but the keychain
  // is not reset.
  await encryptedStorage.clear();
  try {
    await resetKeychain();
  } catch (error) {
    // A keychain that cannot be reset is logged and does not stop the switch, so the caller still
    // goes on to the home tab.
    logError({ functionName: "resetKeychain", error });
  }
};

export const DeveloperSetEnvironmentScreen = () => {
  const { navigate } = useAppNavigation();
  const chosen = useAppSelector(({ system }) => system.selectedEnvironment);

  // Pressing a row changes nothing yet; the switch is handed to the question as its action.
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

import type { NavigationAction } from "@react-navigation/native";
import { FeatureScreens } from "@/config/featureSwitches";
import { i18n } from "@/i18n/i18n";
import { showDialog } from "@/services/platform/dialog";
import { StackScreen } from "./routeNames";

const getTargetName = ({ type, payload }: NavigationAction) =>
  type === "NAVIGATE" && payload && "name" in payload && typeof payload.name === "string"
    ? payload.name
    : undefined;

/** The switched-off screens of the passenger information share one message. */
const getUnavailableScreen = (name: string) => {
  if (name.includes("apis>")) return StackScreen.ApisEntry;
  return Object.keys(FeatureScreens).find((screen) => screen === name);
};

/** Tells the passenger when a screen can't be opened because its feature is switched off. */
export const handleUnhandledAction = (action: Readonly<NavigationAction>): void => {
  const screen = getUnavailableScreen(getTargetName(action) ?? "");
  if (!screen) return;
  showDialog({
    title: i18n.t("general:alert"),
    message: i18n.t(`general:unhandled_navigate_${screen}`),
  });
};

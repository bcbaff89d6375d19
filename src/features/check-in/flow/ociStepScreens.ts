/*
 * Gathers the check-in's screens as route entries, each with a component that is imported on
 * demand. Two entries stand alone and the others form one list that runs from the personal data
 * through the document steps to the result.
 */
import { withReferenceTexts } from "@/i18n/withReferenceTexts";
import { StackScreen } from "@/navigation/routeNames";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import type { RouteEntry } from "@/ui/navigation/RouteEntry";
import { documentSteps } from "../documents/documentRoutes";

/**
 * Kept out of ociStepScreens because a passenger who misses nothing begins without it.
 */
export const nonSchengenEntryScreen: RouteEntry = {
  name: StackScreen.NonSchengenEntryScreen,
  component: lazyScreen("NonSchengenEntryScreen", () => import("./NonSchengenEntryScreen")),
};

/**
 * Kept out of the list, too: somebody travelling alone whom the app can select never sees it,
 * while two passengers choose here.
 */
export const passengerSelection: RouteEntry = {
  name: StackScreen.PassengerSelection,
  component: lazyScreen(
    "PassengerSelection",
    () => import("../passenger-selection/PassengerSelection"),
  ),
};

/** The steps of every check-in. Which of them are visited, and when, the steps themselves decide. */
export const ociStepScreens: readonly RouteEntry[] = [
  {
    name: StackScreen.PersonalData,
    component: lazyScreen(
      "PersonalData",
      withReferenceTexts(() => import("../personal-data/PersonalData")),
    ),
  },
  ...documentSteps,
  {
    name: StackScreen.DangerousGoods,
    component: lazyScreen("DangerousGoodsScreen", () => import("../goods/DangerousGoodsScreen")),
  },
  {
    name: StackScreen.OciEntryRegulations,
    component: lazyScreen(
      "EntryRegulationsConfirmationScreen",
      () => import("../goods/EntryRegulationsConfirmationScreen"),
    ),
  },
  {
    name: StackScreen.OnlineCheckInSuccessScreen,
    component: lazyScreen(
      "OnlineCheckInSuccessScreen",
      withReferenceTexts(() => import("../result/OnlineCheckInSuccessScreen")),
    ),
  },
];

/*
 * Puts together the modal in which a passport is added or changed: the entry, the scanner, its
 * confirmation and the form. The modal's own parameters go to the stack. The confirmation and the
 * form are imported lazily and wrapped in withReferenceTexts, while the entry is imported
 * directly.
 */
import { withReferenceTexts } from "@/i18n/withReferenceTexts";
import { type ModalScreen, StackScreen } from "@/navigation/routeNames";
import { useTheme } from "@/ui/design-system/theme";
import { lazyScreen } from "@/ui/navigation/lazyScreen";
import { ModalBackButton } from "@/ui/navigation/ModalBackButton";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { type DocumentModalScreen, DocumentModalStack } from "../frame/DocumentModalStack";
import { passportScanRoute } from "../scanner/passportScanRoute";
import { AddTravelDocumentEntryScreen } from "./AddTravelDocumentEntryScreen";

/**
 * A component of its own, because it calls a hook and headerLeft is a plain function.
 */
const BackButton = () => <ModalBackButton tintColor={useTheme().theme.colors.color.border.focus} />;

/**
 * Built once for the module: lazy components created anew at each render would be new types to
 * React, which would remount the screens and lose their state.
 */
const screens: DocumentModalScreen[] = [
  {
    name: StackScreen.AddTravelDocumentEntry,
    component: AddTravelDocumentEntryScreen,
    titleKey: "documentEntryStep/header/title",
  },
  {
    ...passportScanRoute,
    titleKey: "passportScanStep/title",
    options: { headerLeft: () => <BackButton /> },
  },
  {
    name: StackScreen.PassportScanConfirmation,
    component: lazyScreen(
      "PassportScanConfirmation",
      withReferenceTexts(() => import("./PassportScanConfirmation")),
    ),
    titleKey: "travelDocumentScanResultStep/title",
  },
  {
    name: StackScreen.AddTravelDocumentManual,
    component: lazyScreen(
      "AddTravelDocumentManualScreen",
      withReferenceTexts(() => import("./AddTravelDocumentManualScreen")),
    ),
  },
];

/** Adds or changes the passport of one passenger. */
export const OnlineCheckInAddTravelDocumentNavigation = ({
  route,
}: {
  route: AppRoute<typeof ModalScreen.OnlineCheckInAddTravelDocument>;
}) => (
  <DocumentModalStack
    screens={screens}
    testID="online_check_in_add_travel_document"
    closeButton={{ side: "right" }}
    params={route.params}
  />
);

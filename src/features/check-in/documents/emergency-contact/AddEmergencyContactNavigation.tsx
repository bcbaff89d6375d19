import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import { type ModalScreen, StackScreen } from "@/navigation/routeNames";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { DocumentModalStack } from "../frame/DocumentModalStack";
import { AddEmergencyContactScreen } from "./AddEmergencyContactScreen";
import { EditEmergencyContactScreen } from "./EditEmergencyContactScreen";

const titleKey = "emergencyContactDecision/title";

const screens = [
  { name: StackScreen.AddEmergencyContact, component: AddEmergencyContactScreen, titleKey },
  { name: StackScreen.EditEmergencyContact, component: EditEmergencyContactScreen, titleKey },
];

export const AddEmergencyContactNavigation = ({
  route,
}: {
  route: AppRoute<typeof ModalScreen.AddEmergencyContactNavigation>;
}) => {
  const { t } = useCmsTranslation();
  return (
    <DocumentModalStack
      screens={screens}
      testID="online_check_in_add_emergency_contact"
      closeButton={{ side: "left", label: t("buttons/cancel") }}
      params={route.params}
    />
  );
};

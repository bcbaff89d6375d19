import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import type { StackScreen } from "@/navigation/routeNames";
import { ChevronRightCard } from "@/ui/components/Card";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import EmergencyContactIllustration from "@/ui/illustrations/EmergencyContactIllustration";
import NoEmergencyContact from "@/ui/illustrations/NoEmergencyContact";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { DocumentChoicePage } from "../frame/DocumentChoicePage";
import { useEmergencyContact } from "./useEmergencyContact";

const createCardID = (position: number) =>
  generateTestID(["online_check_in_add_emergency_contact", `card_${position}`]);

/** Asks whether the passenger wants to name anybody. */
export const AddEmergencyContactScreen = ({
  route,
}: {
  route: AppRoute<typeof StackScreen.AddEmergencyContact>;
}) => {
  const { t } = useCmsTranslation();
  const { selectedPaxName, addEmergencyContact, declineAddingEmergencyContact, ...progress } =
    useEmergencyContact(route.params);

  return (
    <DocumentChoicePage {...progress} passengerName={selectedPaxName}>
      <ChevronRightCard
        text={t("emergencyContactDecision/yes")}
        iconLeft={<EmergencyContactIllustration />}
        onPress={addEmergencyContact}
        testID={createCardID(0)}
      />
      <ChevronRightCard
        text={t("emergencyContactDecision/no")}
        iconLeft={<NoEmergencyContact />}
        onPress={declineAddingEmergencyContact}
        testID={createCardID(1)}
      />
    </DocumentChoicePage>
  );
};

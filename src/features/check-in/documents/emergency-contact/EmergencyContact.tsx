import { keepInOnePiece } from "@/common/texts";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { useDelivery } from "../../delivery/useDelivery";
import { isInfoRequiredForPax } from "../../flow/stepOrder";
import { formatPaxName, isPaxInfant } from "../../passengers/passengerRules";
import { PaxInfoCard } from "../../step-frame/PaxInfoCard";
import { PaxInfoSection } from "../../step-frame/PaxInfoSection";
import { DocumentStep } from "../frame/DocumentStep";
import { useStepClickLog } from "../frame/useStepClickLog";

const SCREEN_ID = "OCI_EmergencyContact";

const isConcerned = (passenger: DeliveryPax) =>
  isInfoRequiredForPax(StackScreen.OCIEmergencyContact, passenger);

const isReadOnly = (passenger: DeliveryPax) => isPaxInfant(passenger) || !isConcerned(passenger);

const isComplete = ({ emergencyContact: contact }: DeliveryPax) =>
  Boolean(contact?.declined || (contact?.phoneNumber && contact.firstName && contact.lastName));

const describeContact = (passenger: DeliveryPax, t: (key: string) => string) => {
  const { emergencyContact: contact } = passenger;
  if (!isConcerned(passenger)) return t("emergencyContact/noEmergencyContactNeeded");
  if (isPaxInfant(passenger)) return t("emergencyContact/infantInfo");
  if (!contact) return "";
  if (contact.declined) return t("emergencyContact/noEmergencyContact");
  return `${contact.firstName} ${contact.lastName}, ${keepInOnePiece(contact.phoneNumber)}`;
};

/** The step that needs, of everybody it concerns, somebody to call in an emergency, or a "no". */
export const EmergencyContact = ({
  route,
}: {
  route: AppRoute<typeof StackScreen.OCIEmergencyContact>;
}) => {
  const { deliveryId } = route.params;
  const { t } = useCmsTranslation();
  const navigation = useAppNavigation();
  const { deliveryQuery, selectedPax } = useDelivery({ deliveryId, shouldFetchData: false });
  const logClick = useStepClickLog(SCREEN_ID);

  const openModal = (button: "Add" | "Edit", paxId: string) => {
    logClick(button, paxId);
    navigation.navigate(ModalScreen.AddEmergencyContactNavigation, { deliveryId, paxId });
  };

  return (
    <DocumentStep
      screenKey={StackScreen.OCIEmergencyContact}
      delivery={deliveryQuery.data}
      title={t("emergencyContact/title")}
      subtitle={t("emergencyContact/subtitle")}
      buttonLabel={t("buttons/continue")}
      isButtonDisabled={
        !selectedPax.every((passenger) => isReadOnly(passenger) || isComplete(passenger))
      }
      onContinue={() => logClick("CTA")}
      testID={SCREEN_ID}
    >
      {selectedPax.map((passenger) => (
        <PaxInfoCard
          key={passenger.id}
          id={passenger.id}
          title={formatPaxName(passenger)}
          readOnly={isReadOnly(passenger)}
          isRequiredInfoComplete={!isReadOnly(passenger) && isComplete(passenger)}
          addButtonLabel={t("emergencyContact/add")}
          onAddPress={() => openModal("Add", passenger.id)}
          onEditPress={() => openModal("Edit", passenger.id)}
        >
          <PaxInfoSection
            title={isReadOnly(passenger) ? undefined : t("emergencyContact/emergencyContactLabel")}
            content={describeContact(passenger, t)}
            showSeperator={false}
            testID={generateTestID([SCREEN_ID, `pax_info_section_${passenger.id}`])}
          />
        </PaxInfoCard>
      ))}
    </DocumentStep>
  );
};

/*
 * Lists the selected passengers with their destination in the USA and opens the modal where it is
 * added or changed. The step reads the delivery from the shared cache and writes nothing itself:
 * once the modal's write has updated the cache, the cards and the continue button follow. The
 * button is held back by passengers who must give an address and have none.
 */
import { useTranslation } from "react-i18next";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { useDelivery } from "../../delivery/useDelivery";
import { formatPaxName } from "../../passengers/passengerRules";
import { PaxInfoCard } from "../../step-frame/PaxInfoCard";
import { PaxInfoSection } from "../../step-frame/PaxInfoSection";
import { hasMissingAcceptanceDestination } from "../documentRules";
import { DocumentStep } from "../frame/DocumentStep";
import { useStepClickLog } from "../frame/useStepClickLog";
import { getDestinationValue } from "./getDestinationValue";

/**
 * Serves as the test id, as the start of the sections' test ids and as the name in the click log,
 * so a change reaches all three.
 */
const SCREEN_ID = "OCI_RegulatoryAddress";

/** Where no address is asked for, or it isn't mandatory, one can continue without. */
const holdsBack = (passenger: DeliveryPax) =>
  hasMissingAcceptanceDestination(passenger) && !passenger.regulatoryAddress;

/** The step for where everybody stays in the USA. */
export const RegulatoryAddress = ({
  route,
}: {
  route: AppRoute<typeof StackScreen.OCIRegulatoryAddress>;
}) => {
  const { deliveryId } = route.params;
  // Two translators are in use: this one for the general texts and the names of the states, the
  // other for the texts of this step.
  const { t: translate } = useTranslation(["general", "americanStates"]);
  const { t } = useCmsTranslation();
  const navigation = useAppNavigation();
  // Relies on the delivery that another screen has loaded; without one, the list is empty.
  const { deliveryQuery, selectedPax } = useDelivery({ deliveryId, shouldFetchData: false });
  const logClick = useStepClickLog(SCREEN_ID);

  // Adding and editing open the same modal with the same parameters; only the log tells them
  // apart.
  const openModal = (button: "Add" | "Edit", paxId: string) => {
    logClick(button, paxId);
    navigation.navigate(ModalScreen.OnlineCheckInDestination, { deliveryId, paxId });
  };

  // One passenger is enough to disable the button: if Ann lacks a mandatory address and Ben has
  // his, it stays off. With nobody selected, `some` gives false and the button is on. A card asks
  // only whether an address is there, so it can look incomplete for a passenger who doesn't hold
  // the step back.
  return (
    <DocumentStep
      screenKey={StackScreen.OCIRegulatoryAddress}
      delivery={deliveryQuery.data}
      title={t("usDestinationsHub/title")}
      subtitle={t("usDestinationsHub/subtitle")}
      buttonLabel={translate("general:continue")}
      isButtonDisabled={selectedPax.some(holdsBack)}
      testID={SCREEN_ID}
    >
      {selectedPax.map((passenger) => (
        <PaxInfoCard
          key={passenger.id}
          id={passenger.id}
          title={formatPaxName(passenger)}
          readOnly={false}
          isRequiredInfoComplete={passenger.regulatoryAddress !== undefined}
          addButtonLabel={t("usDestinationsHub/addDestination")}
          onAddPress={() => openModal("Add", passenger.id)}
          onEditPress={() => openModal("Edit", passenger.id)}
        >
          <PaxInfoSection
            title={t("usDestinationsHub/destination")}
            content={getDestinationValue(translate, passenger.regulatoryAddress)}
            showSeperator={false}
            testID={generateTestID([SCREEN_ID, `pax_info_section_${passenger.id}`])}
          />
        </PaxInfoCard>
      ))}
    </DocumentStep>
  );
};

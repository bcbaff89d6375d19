/*
 * Shows a card for each selected passenger with the redress number and the known traveler number
 * stored on the delivery, and a button that leads on or skips. The component changes no data
 * itself: it reads the delivery through useDelivery and answers a press on add or edit by opening
 * the AddTsaPreCheck modal for that passenger. hasNumber decides both whether a card is complete
 * and how the button is labelled, but the two uses look at different groups of passengers.
 */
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
import { getKnownTravelerNumber, getRedressNumber } from "../documentRules";
import { DocumentStep } from "../frame/DocumentStep";

const SCREEN_ID = "online_check_tsa_pre_check";

/**
 * One of the two numbers is enough: a passenger with only the redress number 1234567 already has a
 * complete card.
 */
const hasNumber = (passenger: DeliveryPax) =>
  Boolean(getRedressNumber(passenger) || getKnownTravelerNumber(passenger));

/** The step for the numbers that shorten the security check in the USA; it can be skipped. */
export const TsaPreCheck = ({ route }: { route: AppRoute<typeof StackScreen.OCITsaPreCheck> }) => {
  const { deliveryId } = route.params;
  const { t } = useCmsTranslation();
  const navigation = useAppNavigation();
  // selectedPax feeds the cards, while the button label looks at all of delivery.pax. A number
  // held by somebody who isn't selected therefore shows no card but still turns "skip" into
  // "continue". As long as there is no delivery, the optional chain gives undefined and the label
  // is "skip".
  const { deliveryQuery, selectedPax } = useDelivery({ deliveryId, shouldFetchData: false });
  const { data: delivery } = deliveryQuery;

  // Adding and editing share one modal. Only the ids travel with the route, so the modal works on
  // the delivery's current record and not on a copy taken here.
  const openModal = (paxId: string) =>
    navigation.navigate(ModalScreen.AddTsaPreCheck, { paxId, deliveryId });

  return (
    <DocumentStep
      screenKey={StackScreen.OCITsaPreCheck}
      delivery={delivery}
      title={t("tsaPreCheck/title")}
      subtitle={t("tsaPreCheck/subtitle")}
      buttonLabel={t(delivery?.pax.some(hasNumber) ? "buttons/continue" : "buttons/skip")}
      testID={SCREEN_ID}
    >
      {selectedPax.map((passenger) => {
        // Both are read before drawing because the redress section depends on the other number,
        // too: it gets a separator only when a known traveler section follows it.
        const redressNumber = getRedressNumber(passenger);
        const knownTravelerNumber = getKnownTravelerNumber(passenger);
        return (
          <PaxInfoCard
            key={passenger.id}
            id={passenger.id}
            title={formatPaxName(passenger)}
            readOnly={false}
            isRequiredInfoComplete={hasNumber(passenger)}
            addButtonLabel={t("tsaPreCheck/add")}
            onAddPress={() => openModal(passenger.id)}
            onEditPress={() => openModal(passenger.id)}
          >
            {redressNumber && (
              <PaxInfoSection
                title={t("tsaPreCheck/redressNumberLabel")}
                content={redressNumber}
                showSeperator={Boolean(knownTravelerNumber)}
                testID={generateTestID([SCREEN_ID, "redress_number"])}
              />
            )}
            {knownTravelerNumber && (
              <PaxInfoSection
                title={t("tsaPreCheck/knownTravelerNumberLabel")}
                content={knownTravelerNumber}
                showSeperator={false}
                testID={generateTestID([SCREEN_ID, "known_traveler_number"])}
              />
            )}
          </PaxInfoCard>
        );
      })}
    </DocumentStep>
  );
};

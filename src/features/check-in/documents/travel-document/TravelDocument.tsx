/*
 * Draws a passport card for each selected passenger and holds the continue button back while one
 * of them still owes a complete passport. The passengers come from the delivery, and the cards
 * open the modal in which a passport is added or changed. The step keeps no copy of the data: what
 * is filled is worked out anew from the passengers on each render, so a saved passport frees the
 * button once the delivery has it.
 */
import { addSpacesBetween } from "@/common/texts";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import { useCountries } from "@/services/backend/queries/useCountries";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { useDelivery } from "../../delivery/useDelivery";
import { isInfoRequiredForPax } from "../../flow/stepOrder";
import { getTravelDocumentData } from "../document-card/describePassport";
import { PassportCard } from "../document-card/PassportCard";
import { DocumentStep } from "../frame/DocumentStep";
import { isTravelDocumentFilled } from "./passportRules";

/** Those of whom no passport is asked may add one, but needn't. */
const holdsBack = (passenger: DeliveryPax) =>
  isInfoRequiredForPax(StackScreen.OCITravelDocument, passenger) &&
  !isTravelDocumentFilled(passenger);

/** The step that needs the passports of those who fly. */
export const TravelDocument = ({
  route,
}: {
  route: AppRoute<typeof StackScreen.OCITravelDocument>;
}) => {
  const { deliveryId } = route.params;
  const { t } = useCmsTranslation();
  const navigation = useAppNavigation();
  const countries = useCountries();
  // Cards and button both go by selectedPax, so a passenger who isn't selected can't block the
  // step. For an empty list some() is false: no card is drawn and isButtonDisabled is false.
  const { deliveryQuery, selectedPax } = useDelivery({ deliveryId });

  return (
    <DocumentStep
      screenKey={StackScreen.OCITravelDocument}
      delivery={deliveryQuery.data}
      title={t("passportStep/title")}
      subtitle={t("passportStep/subline")}
      buttonLabel={t("general:continue", true)}
      isButtonDisabled={selectedPax.some(holdsBack)}
      testID="TravelDocument"
    >
      {selectedPax.map((passenger) => {
        // Adding passes these params to the modal alone, which then opens with its choice. Editing
        // passes them twice: spread for the modal itself, and under params for the nested form
        // named by screen. React Navigation hands only the inner ones to the nested screen, which
        // would otherwise not know its passenger.
        const params = { deliveryId, paxId: passenger.id };
        return (
          <PassportCard
            key={passenger.id}
            id={passenger.id}
            title={addSpacesBetween([
              passenger.firstName,
              passenger.middleName,
              passenger.lastName,
            ])}
            isRequiredInfoComplete={isTravelDocumentFilled(passenger)}
            addButtonLabel={t("passportStep/add")}
            paxDocumentData={getTravelDocumentData(passenger, countries)}
            onAddPress={() =>
              navigation.navigate(ModalScreen.OnlineCheckInAddTravelDocument, params)
            }
            onEditPress={() =>
              navigation.navigate(ModalScreen.OnlineCheckInAddTravelDocument, {
                ...params,
                screen: StackScreen.AddTravelDocumentManual,
                params,
              })
            }
          />
        );
      })}
    </DocumentStep>
  );
};

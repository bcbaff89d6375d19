/*
 * Shows a reminder card for each passenger whom the step rules pick for this screen, inside the
 * common document step with its continue button. The delivery comes from the shared hook and is
 * only read; nothing here writes a passenger. The cards are read-only and stay marked as
 * incomplete, as there is nothing that could complete them.
 */
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import { StackScreen } from "@/navigation/routeNames";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useDelivery } from "../../delivery/useDelivery";
import { isInfoRequiredForPax } from "../../flow/stepOrder";
import { formatPaxName } from "../../passengers/passengerRules";
import { PaxInfoCard } from "../../step-frame/PaxInfoCard";
import { PaxInfoSection } from "../../step-frame/PaxInfoSection";
import { DocumentStep } from "../frame/DocumentStep";

/**
 * The card asks for both press handlers even when it is read-only.
 */
const doNothing = () => {};

/** The step that reminds of visas; there is nothing to enter. */
export const AdditionalDocument = ({
  route,
}: {
  route: AppRoute<typeof StackScreen.OCIAdditionalDocument>;
}) => {
  const { t } = useCmsTranslation(["oci"]);
  // The route gives only the delivery id, so `shouldFetchData` keeps its default and this step may
  // load the delivery itself. Until it is there, the frame shows no cards.
  const { data: delivery } = useDelivery(route.params).deliveryQuery;

  return (
    <DocumentStep
      screenKey={StackScreen.OCIAdditionalDocument}
      delivery={delivery}
      title={t("oci:additional_document.title", true)}
      subtitle={t("entryScreen/subline")}
      buttonLabel={t("general:continue", true)}
      testID="OCI_AdditionalDocument"
    >
      {delivery?.pax
        .filter((passenger) => isInfoRequiredForPax(StackScreen.OCIAdditionalDocument, passenger))
        .map((passenger) => (
          <PaxInfoCard
            key={passenger.id}
            id={passenger.id}
            title={formatPaxName(passenger)}
            isRequiredInfoComplete={false}
            readOnly
            onAddPress={doNothing}
            onEditPress={doNothing}
          >
            <PaxInfoSection content={t("entryScreen/visa")} showSeperator={false} />
          </PaxInfoCard>
        ))}
    </DocumentStep>
  );
};

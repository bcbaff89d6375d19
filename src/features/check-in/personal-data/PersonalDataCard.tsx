/*
 * Shows one passenger's countries and contact data in a card that can lead to the form.
 * `getPersonalDataState` decides what appears and whether the card counts as complete; the step
 * asks the same function before it enables its button, so the two agree. Adding and editing both
 * call `onChange`.
 */
import { useTranslation } from "react-i18next";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import type { Country } from "@/services/backend/master-data/records";
import { Spacer } from "@/ui/components/Spacer";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { getPaxNationalityResidenceText } from "../passengers/countries";
import { formatPaxName, getPersonalDataState } from "../passengers/passengerRules";
import { PaxInfoCard } from "../step-frame/PaxInfoCard";
import { PaxInfoSection } from "../step-frame/PaxInfoSection";
import { PaxInfoIcon } from "./PaxInfoIcon";

interface PersonalDataCardProps {
  passenger: DeliveryPax;
  /**
   * While this is undefined no code can be looked up, so the text for the countries is empty.
   */
  countries: readonly Country[] | undefined;
  /** Opens the form for the passenger. */
  onChange: () => void;
}

export const PersonalDataCard = ({ passenger, countries, onChange }: PersonalDataCardProps) => {
  const { t } = useTranslation(["oci", "general"]);
  // The empty defaults never reach the screen, because the contact lines need `hasContactInfo`,
  // which is false when either value is empty.
  const { id, contactEmailAddress = "", contactPhoneNumber = "" } = passenger;
  const state = getPersonalDataState(passenger);
  // The passenger's id goes into the test id, as in "7_email" for the id "7", which tells the
  // cards of one list apart.
  const createTestID = (part: string) => generateTestID(["OCI_PersonalData", `${id}_${part}`]);

  // An email address without a phone number shows neither contact line. The section for the
  // countries asks for its separator just when contact lines follow it.
  return (
    <PaxInfoCard
      id={id}
      title={formatPaxName(passenger)}
      addButtonLabel={t("add_personal_data")}
      isRequiredInfoComplete={state.isPersonalDataCompleted}
      readOnly={state.isReadonly}
      onAddPress={onChange}
      onEditPress={onChange}
    >
      {state.shouldDisplayCountryInfo && (
        <PaxInfoSection
          title={t("personal_data")}
          content={getPaxNationalityResidenceText(passenger, countries)}
          showSeperator={state.hasContactInfo}
          testID={createTestID("national_residency")}
        />
      )}
      {state.hasContactInfo && (
        <>
          <PaxInfoIcon
            icon="MailOutline"
            infoText={contactEmailAddress}
            accessibilityLabel={`${t("general:email")} - ${contactEmailAddress}`}
            testID={createTestID("email")}
          />
          <Spacer size="gapXxs" />
          <PaxInfoIcon
            icon="PhoneOutline"
            infoText={contactPhoneNumber}
            accessibilityLabel={`${t("general:phone_number")} - ${contactPhoneNumber}`}
            testID={createTestID("phone_number")}
          />
        </>
      )}
    </PaxInfoCard>
  );
};

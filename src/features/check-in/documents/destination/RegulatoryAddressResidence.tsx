/*
 * Shows the street, city, state and zip code inputs for a hotel or private address inside the
 * shared address page. The values, the zip code error and the save logic live in the hook, and
 * this component just connects them to inputs. Title, sub-heading, passenger name and the switch
 * for the whole group are left to the container.
 */
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import type { StackScreen } from "@/navigation/routeNames";
import RegulatoryAddressResidenceIllustration from "@/ui/illustrations/RegulatoryAddressResidenceIllustration";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { DocumentTextInput } from "../frame/DocumentTextInput";
import { RegulatoryAddressContainer } from "./RegulatoryAddressContainer";
import { StateSelect } from "./StateSelect";
import {
  RegulatoryAddressResidenceFormField,
  useRegulatoryAddressResidenceForm,
} from "./useRegulatoryAddressResidenceForm";

/** The form for a hotel or a private address. */
export const RegulatoryAddressResidence = ({
  route,
}: {
  route: AppRoute<typeof StackScreen.OnlineCheckInRegulatoryAddressResidence>;
}) => {
  const { t } = useCmsTranslation();
  // The route's parameters name the delivery and the passenger, and the hook gets them unchanged.
  const form = useRegulatoryAddressResidenceForm(route.params);
  // Calling `handleChange` with a field name gives back the function that an input calls with its
  // new text.
  const { handleChange, isMutationPending } = form;

  // The text group given to the container is also the prefix of the label keys below, so a rename
  // has to touch both. The number pad is just a hint for the keyboard; the zip code still has its
  // own error to show.
  return (
    <RegulatoryAddressContainer
      textGroup="usDestinationsSelection/typeAddress"
      top={<RegulatoryAddressResidenceIllustration />}
      form={form}
    >
      <DocumentTextInput
        label={t("usDestinationsSelection/typeAddress/streetNumber")}
        value={form.streetAndNumber}
        onChangeText={handleChange(RegulatoryAddressResidenceFormField.STREET_AND_NUMBER)}
        disabled={isMutationPending}
      />
      <DocumentTextInput
        label={t("usDestinationsSelection/typeAddress/city")}
        value={form.city}
        onChangeText={handleChange(RegulatoryAddressResidenceFormField.CITY)}
        disabled={isMutationPending}
      />
      <StateSelect
        label={t("usDestinationsSelection/typeAddress/state")}
        value={form.state}
        onSelect={handleChange(RegulatoryAddressResidenceFormField.STATE)}
        disabled={isMutationPending}
      />
      <DocumentTextInput
        label={t("usDestinationsSelection/typeAddress/zipCode")}
        value={form.zipCode}
        onChangeText={handleChange(RegulatoryAddressResidenceFormField.ZIP_CODE)}
        error={form.zipCodeValidationError}
        keyboardType="number-pad"
        disabled={isMutationPending}
      />
    </RegulatoryAddressContainer>
  );
};

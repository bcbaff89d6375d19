/*
 * Lays out the fields for a trip by road: route, state and zip code. The form hook owns the
 * values, the check of the zip code and the write; this component only connects them to inputs.
 * The container gets the whole form object, so what the hook returns has to suit both.
 */
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import type { StackScreen } from "@/navigation/routeNames";
import RegulatoryAddressCarIllustration from "@/ui/illustrations/RegulatoryAddressCarIllustration";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { DocumentTextInput } from "../frame/DocumentTextInput";
import { RegulatoryAddressContainer } from "./RegulatoryAddressContainer";
import { StateSelect } from "./StateSelect";
import {
  RegulatoryAddressCarFormField,
  useRegulatoryAddressCarForm,
} from "./useRegulatoryAddressCarForm";

/** The form for a road trip by car or motorhome. */
export const RegulatoryAddressCar = ({
  route,
}: {
  route: AppRoute<typeof StackScreen.OnlineCheckInRegulatoryAddressCar>;
}) => {
  const { t } = useCmsTranslation();
  // The route's parameters tell the hook whose address is being entered.
  const form = useRegulatoryAddressCarForm(route.params);
  // `handleChange` takes a field and returns the handler for its input. While a write is under way
  // all three inputs are disabled, so what is shown can't drift from what was sent.
  const { handleChange, isMutationPending } = form;

  // Of the three fields, only the zip code shows an error of its own.
  return (
    <RegulatoryAddressContainer
      textGroup="usDestinationsSelection/typeCar"
      top={<RegulatoryAddressCarIllustration />}
      form={form}
    >
      <DocumentTextInput
        label={t("usDestinationsSelection/typeCar/route")}
        value={form.route}
        onChangeText={handleChange(RegulatoryAddressCarFormField.ROUTE)}
        disabled={isMutationPending}
      />
      <StateSelect
        label={t("usDestinationsSelection/typeCar/state")}
        value={form.state}
        onSelect={handleChange(RegulatoryAddressCarFormField.STATE)}
        disabled={isMutationPending}
      />
      <DocumentTextInput
        label={t("usDestinationsSelection/typeCar/zipCode")}
        value={form.zipCode}
        onChangeText={handleChange(RegulatoryAddressCarFormField.ZIP_CODE)}
        error={form.zipCodeValidationError}
        keyboardType="number-pad"
        disabled={isMutationPending}
      />
    </RegulatoryAddressContainer>
  );
};

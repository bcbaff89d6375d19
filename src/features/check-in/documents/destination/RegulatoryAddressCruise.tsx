/*
 * Shows the ship, port and state inputs for a cruise inside the shared address page. The hook owns
 * the values and the checks: text goes out through `handleChange` and comes back as `value` on the
 * next render. The same `form` object also feeds the container, which handles saving and failures.
 */
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import type { StackScreen } from "@/navigation/routeNames";
import CruiseSVG from "@/ui/illustrations/CruiseSVG";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { DocumentTextInput } from "../frame/DocumentTextInput";
import { RegulatoryAddressContainer } from "./RegulatoryAddressContainer";
import { StateSelect } from "./StateSelect";
import {
  RegulatoryAddressCruiseFormField,
  useRegulatoryAddressCruiseForm,
} from "./useRegulatoryAddressCruiseForm";

/** The form for a cruise. */
export const RegulatoryAddressCruise = ({
  route,
}: {
  route: AppRoute<typeof StackScreen.OnlineCheckInRegulatoryAddressCruise>;
}) => {
  const { t } = useCmsTranslation();
  const form = useRegulatoryAddressCruiseForm(route.params);
  // `handleChange` takes a field name and returns the setter for that field, so it is called while
  // rendering, not when the text changes.
  const { handleChange, isMutationPending } = form;

  // The inputs are locked while a write is pending, so the text on screen stays what was sent. Of
  // the three fields just the city has a check, hence the single `error`.
  return (
    <RegulatoryAddressContainer
      textGroup="usDestinationsSelection/typeCruise"
      top={<CruiseSVG />}
      form={form}
    >
      <DocumentTextInput
        label={t("usDestinationsSelection/typeCruise/ship")}
        value={form.cruiseName}
        onChangeText={handleChange(RegulatoryAddressCruiseFormField.CRUISE_NAME)}
        disabled={isMutationPending}
      />
      <DocumentTextInput
        label={t("usDestinationsSelection/typeCruise/city")}
        value={form.city}
        onChangeText={handleChange(RegulatoryAddressCruiseFormField.CITY)}
        error={form.cityValidationError}
        disabled={isMutationPending}
      />
      <StateSelect
        label={t("usDestinationsSelection/typeCruise/state")}
        value={form.state}
        onSelect={handleChange(RegulatoryAddressCruiseFormField.STATE)}
        disabled={isMutationPending}
      />
    </RegulatoryAddressContainer>
  );
};

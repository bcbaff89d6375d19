/*
 * Renders a whole address page from a description: the route's name picks an entry of
 * `addressForms`, and that entry decides the picture, the texts and the fields. The hook turns the
 * field descriptions into live fields with value, error and change function, and this component
 * maps them to inputs. Saving runs through the hook, which gets the function that closes the
 * modal. Adding a field to an entry therefore needs no change here unless it calls for a new sort
 * of input.
 */
import { StyleSheet, View } from "react-native";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import { useResourceBundleAsSortedObject } from "@/i18n/useResourceBundleAsSortedObject";
import { ListSelect } from "@/ui/components/ListSelect";
import { Text } from "@/ui/components/Text";
import { TextInput } from "@/ui/components/TextInput";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import { FormPage } from "@/ui/navigation/flow/FormPage";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { ForAllPassengersSwitch } from "../../step-frame/ForAllPassengersSwitch";
import { PassengerHeader } from "../../step-frame/PassengerHeader";
import { useCloseDocumentModal } from "../frame/useCloseDocumentModal";
import { type AddressRoute, addressForms } from "./addressForms";
import { useRegulatoryAddressForm } from "./useRegulatoryAddressForm";

const { gapL, gapXxl } = Tokens.spacing;

const styles = StyleSheet.create({ fields: { gap: gapL, paddingTop: gapXxl } });

/** Asks for an address in the USA; its route tells of which kind. */
export const RegulatoryAddressForm = ({ route }: { route: AppRoute<AddressRoute> }) => {
  const { t } = useCmsTranslation();
  // Loaded for every kind of address, since a hook can't be called conditionally inside the field
  // loop below.
  const states = useResourceBundleAsSortedObject({ namespace: "americanStates" });
  const closeModal = useCloseDocumentModal();
  // The lookup can't miss for a typed route, because `addressForms` is a record over the same
  // names that `AddressRoute` allows.
  const { Picture, textGroup } = addressForms[route.name];
  const form = useRegulatoryAddressForm(addressForms[route.name], route.params);
  const { isMutationPending } = form;

  // A label's content key is the group plus the field's own label: for the car form, "route"
  // becomes "usDestinationsSelection/typeCar/route". The key "stateCode" gets a list instead of a
  // text input; it is passed no error, and its description has no check that could yield one.
  return (
    <FormPage
      header={{
        title: t(`${textGroup}/title`),
        // `form.canSave` already covers the contents of the fields, so no second validity flag is
        // needed for the button.
        onSavePress: () => form.save(closeModal),
        isSaveEnabled: form.canSave,
      }}
      isMutationPending={isMutationPending}
      errorCode={form.errorCode}
      errorMessage={form.errorMessage}
    >
      <PassengerHeader top={<Picture />} passengerName={form.passengerName} />
      <View style={styles.fields}>
        <Text {...textLooks.heading} accessibilityRole="header">
          {t(`${textGroup}/subline`)}
        </Text>
        {form.fields.map(({ key, label, value, error, keyboardType, change }) =>
          key === "stateCode" ? (
            <ListSelect
              key={key}
              label={t(`${textGroup}/${label}`)}
              value={value}
              onSelect={change}
              searchableContent={states}
              placeholder={t("general:please_select", true)}
              disabled={isMutationPending}
            />
          ) : (
            <TextInput
              key={key}
              label={t(`${textGroup}/${label}`)}
              value={value}
              onChangeText={change}
              error={error}
              keyboardType={keyboardType}
              disabled={isMutationPending}
            />
          ),
        )}
        {form.selectedPax.length > 1 && (
          <ForAllPassengersSwitch
            text={t("usDestinationsSelection/useDestinationForAllPassengers")}
            isForAllPassengers={form.isForAllPassengers}
            onToggle={form.setIsForAllPassengers}
            disabled={isMutationPending}
          />
        )}
      </View>
    </FormPage>
  );
};

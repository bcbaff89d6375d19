import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import type { ModalScreen } from "@/navigation/routeNames";
import { PickerSelect } from "@/ui/components/PickerSelect";
import { Separator } from "@/ui/components/Separator";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import ContactDetailsIllustration from "@/ui/illustrations/ContactDetailsIllustration";
import { FormPage } from "@/ui/navigation/flow/FormPage";
import { useLeaveFinishedForm } from "@/ui/navigation/flow/useLeaveFinishedForm";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useCart } from "../cart/useCart";
import { FormIntro } from "../step-frame/FormIntro";
import { usePreventCloseFlightSearchAndBook } from "../usePreventCloseFlightSearchAndBook";
import { BillingAddressSection } from "./BillingAddressSection";
import { findPersonName, listBillingPersons, OTHER_BILLING_CONTACT } from "./billingPerson";
import { ContactDetailsSection } from "./ContactDetailsSection";
import { useBillingContactForm } from "./useBillingContactForm";

const SCREEN_ID = "add_billing_contact";

const styles = StyleSheet.create({ content: { gap: Tokens.spacing.gapXl } });

const createTestID = (part: string) => generateTestID([SCREEN_ID, part]) ?? "";

/** The form for whoever pays, over the purchase. */
export const AddBillingContactModal = ({
  route,
}: {
  route: AppRoute<typeof ModalScreen.AddBillingContactModal>;
}) => {
  const { t } = useTranslation();
  const leave = useLeaveFinishedForm("setFinishedAddBillingContact");
  const { cartQuery, mutateCartCustomerAddress, customerAddressMutation } = useCart({
    cartId: route.params?.cartId,
  });
  const cart = cartQuery.data;
  const form = useBillingContactForm(cart);
  const { billingPerson } = form;
  usePreventCloseFlightSearchAndBook();

  return (
    <FormPage
      header={{
        title: t("translationBundle:addBillingContact:modalTitle"),
        rightButtonTitle: t(["translationBundle:buttons:done", "general:done"]),
        onSavePress: () =>
          form.submit((customerAddress) =>
            mutateCartCustomerAddress(customerAddress, { onSuccess: leave }),
          ),
        isSaveEnabled: form.isValid,
      }}
      isMutationPending={customerAddressMutation.isPending}
      errorCode={customerAddressMutation.errorCode}
      contentStyle={styles.content}
    >
      <FormIntro
        picture={<ContactDetailsIllustration />}
        text={t("translationBundle:addBillingContact:subline")}
        testID={createTestID("subline")}
      />
      <PickerSelect
        label={t("translationBundle:addBillingContact:billingPerson")}
        identityTag="translationBundle:addBillingContact:billingPerson"
        items={[
          ...listBillingPersons(cart?.pax),
          { value: OTHER_BILLING_CONTACT, label: t("translationBundle:addBillingContact:other") },
        ]}
        value={billingPerson}
        displayedValue={findPersonName(cart?.pax, billingPerson)}
        onValueChange={form.chooseBillingPerson}
        testID={createTestID("billing_person_selection")}
      />
      <Separator />
      <ContactDetailsSection
        form={form}
        showOtherContactFields={billingPerson === OTHER_BILLING_CONTACT}
        testID={createTestID("contact_details")}
      />
      <Separator />
      <BillingAddressSection form={form} testID={createTestID("billing_address")} />
    </FormPage>
  );
};
AddBillingContactModal.displayName = "AddBillingContactModal";

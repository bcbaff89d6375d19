import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { ModalScreen } from "@/navigation/routeNames";
import { showDialog } from "@/services/platform/dialog";
import { awaitStateUpdate } from "@/state/awaitStateUpdate";
import { useAppDispatch } from "@/state/hooks";
import { uiSlice } from "@/state/ui/uiSlice";
import { KeyboardAwareScrollView } from "@/ui/components/KeyboardAwareScrollView";
import { PickerSelect } from "@/ui/components/PickerSelect";
import { Separator } from "@/ui/components/Separator";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import ContactDetailsIllustration from "@/ui/illustrations/ContactDetailsIllustration";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { useModalHeader } from "@/ui/navigation/useModalHeader";
import { useCart } from "../cart/useCart";
import { createDetailsFormStyles } from "../step-frame/createDetailsFormStyles";
import { usePreventCloseFlightSearchAndBook } from "../usePreventCloseFlightSearchAndBook";
import { BillingAddressSection } from "./BillingAddressSection";
import { findPersonName, listBillingPersons, OTHER_BILLING_CONTACT } from "./billingPerson";
import { ContactDetailsSection } from "./ContactDetailsSection";
import { useBillingContactForm } from "./useBillingContactForm";

const SCREEN_ID = "add_billing_contact";

const createTestID = (part: string) => generateTestID([SCREEN_ID, part]) ?? "";

/** The form for whoever pays, over the purchase. */
export const AddBillingContactModal = ({
  route,
}: {
  route: AppRoute<typeof ModalScreen.AddBillingContactModal>;
}) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createDetailsFormStyles);
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { cartQuery, mutateCartCustomerAddress } = useCart({ cartId: route.params?.cartId });
  const cart = cartQuery.data;
  const form = useBillingContactForm(cart);
  const { billingPerson } = form;
  usePreventCloseFlightSearchAndBook();

  const save = () =>
    form.submit((customerAddress) =>
      mutateCartCustomerAddress(customerAddress, {
        onSuccess: async () => {
          dispatch(uiSlice.actions.setFinishedAddBillingContact(true));
          await awaitStateUpdate();
          navigation.goBack();
        },
        onError: () =>
          showDialog({ title: t("general:alert"), message: t("general:try_again_later") }),
      }),
    );

  const { handleScroll } = useModalHeader({
    navigation,
    title: t("translationBundle:addBillingContact:modalTitle"),
    rightButtonTitle: t(["translationBundle:buttons:done", "general:done"]),
    onSavePress: save,
    isSaveEnabled: form.isValid,
  });

  return (
    <KeyboardAwareScrollView
      onScroll={handleScroll}
      scrollEventThrottle={16}
      contentContainerStyle={styles.content}
    >
      <View style={styles.picture} aria-hidden>
        <ContactDetailsIllustration />
      </View>
      <Text
        categoryIOS={TextCategoryIOS.BodyRegular}
        categoryAndroid={TextCategoryAndroid.BodyLarge}
        status="secondary"
        testID={createTestID("subline")}
      >
        {t("translationBundle:addBillingContact:subline")}
      </Text>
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
    </KeyboardAwareScrollView>
  );
};
AddBillingContactModal.displayName = "AddBillingContactModal";

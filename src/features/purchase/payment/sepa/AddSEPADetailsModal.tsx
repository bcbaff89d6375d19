import { zodResolver } from "@hookform/resolvers/zod";
import { useMemo } from "react";
import { useForm } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { flightSearchSlice } from "@/features/flight-search";
import { selectBankAccount } from "@/features/flight-search/shared";
import { awaitStateUpdate } from "@/state/awaitStateUpdate";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { uiSlice } from "@/state/ui/uiSlice";
import { KeyboardAwareScrollView } from "@/ui/components/KeyboardAwareScrollView";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { Tokens } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { FormTextInput } from "@/ui/forms/FormTextInput";
import PaymentOptionIllustration from "@/ui/illustrations/PaymentOptionIllustration";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { useModalHeader } from "@/ui/navigation/useModalHeader";
import { createDetailsFormStyles } from "../../step-frame/createDetailsFormStyles";
import { usePreventCloseFlightSearchAndBook } from "../../usePreventCloseFlightSearchAndBook";
import { createUpdateCheckoutBankAccountWithValidatedIBAN } from "./createUpdateCheckoutBankAccountWithValidatedIBAN";
import { describeMistake } from "./describeMistake";

const MODAL_ID = "add_sepa_details_modal";
const TEXTS = "translationBundle:paymentSelection:sepaDetails";
const HOLDER_LABEL = `${TEXTS}:cardHolder`;
const IBAN_LABEL = `${TEXTS}:iban`;

const styles = StyleSheet.create({ fields: { gap: Tokens.spacing.gapL } });

/** The form for the bank account of a direct debit. It stays on the device. */
export const AddSEPADetailsModal = () => {
  const { t } = useTranslation();
  const formStyles = useThemeAwareObject(createDetailsFormStyles);
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const bankAccount = useAppSelector(selectBankAccount);
  const schema = useMemo(() => createUpdateCheckoutBankAccountWithValidatedIBAN(t).strip(), [t]);
  const { control, formState, handleSubmit } = useForm({
    mode: "onTouched",
    resolver: zodResolver(schema, { error: describeMistake }),
    defaultValues: { accountHolder: bankAccount?.accountHolder, iban: bankAccount?.iban },
  });
  usePreventCloseFlightSearchAndBook();

  const { handleScroll } = useModalHeader({
    navigation,
    title: t(`${TEXTS}:title`),
    rightButtonTitle: t(["translationBundle:buttons:done", "general:done"]),
    isSaveEnabled: formState.isValid,
    onSavePress: handleSubmit(async ({ accountHolder, iban }) => {
      dispatch(flightSearchSlice.actions.setBankAccount({ accountHolder, iban }));
      dispatch(uiSlice.actions.setFinishedAddSepaDetails(true));
      await awaitStateUpdate();
      navigation.goBack();
    }),
  });

  return (
    <KeyboardAwareScrollView
      onScroll={handleScroll}
      scrollEventThrottle={16}
      contentContainerStyle={formStyles.content}
    >
      <View style={formStyles.picture} aria-hidden>
        <PaymentOptionIllustration />
      </View>
      <Text
        categoryIOS={TextCategoryIOS.BodyRegular}
        categoryAndroid={TextCategoryAndroid.BodyLarge}
        status="secondary"
        testID={generateTestID([MODAL_ID, "subline_text"])}
      >
        {t(`${TEXTS}:subline`)}
      </Text>
      <View style={styles.fields}>
        <FormTextInput
          control={control}
          name="accountHolder"
          label={t(HOLDER_LABEL)}
          identityTag={HOLDER_LABEL}
          autoComplete="name"
          autoCapitalize="words"
          testID={generateTestID([MODAL_ID, "card_holder_text_input"])}
        />
        <FormTextInput
          control={control}
          name="iban"
          label={t(IBAN_LABEL)}
          identityTag={IBAN_LABEL}
          testID={generateTestID([MODAL_ID, "iban_text_input"])}
        />
      </View>
    </KeyboardAwareScrollView>
  );
};
AddSEPADetailsModal.displayName = "AddSEPADetailsModal";

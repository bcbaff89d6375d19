/*
 * Lets a passenger enter or change the bank account of a direct debit. The fields start with the
 * account from the store, a zod schema cleans and checks what is typed, and saving is enabled
 * while the form is valid. Submitting puts the cleaned values into the flight search state and
 * then leaves the form. The checkout service's schema just supplies the rules here; the submit
 * handler sends nothing to the service itself.
 */
import { zodResolver } from "@hookform/resolvers/zod";
import { useMemo } from "react";
import { useForm } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { z } from "zod";
import { sanitizeString } from "@/common/texts";
import { flightSearchSlice } from "@/features/flight-search";
import { selectBankAccount } from "@/features/flight-search/shared";
import { i18n } from "@/i18n/i18n";
import { updateCheckoutBankAccount } from "@/services/backend/checkout/userActionRecords";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { FormTextInput } from "@/ui/forms/FormTextInput";
import PaymentOptionIllustration from "@/ui/illustrations/PaymentOptionIllustration";
import { FormPage } from "@/ui/navigation/flow/FormPage";
import { useLeaveFinishedForm } from "@/ui/navigation/flow/useLeaveFinishedForm";
import { FormIntro } from "../../step-frame/FormIntro";
import { usePreventCloseFlightSearchAndBook } from "../../usePreventCloseFlightSearchAndBook";
import { isValidIban, normalizeIban } from "./isValidIban";

const MODAL_ID = "add_sepa_details_modal";
const TEXTS = "translationBundle:paymentSelection:sepaDetails";
const HOLDER_LABEL = `${TEXTS}:cardHolder`;
const IBAN_LABEL = `${TEXTS}:iban`;

const { gapL, gapXl } = Tokens.spacing;

const styles = StyleSheet.create({ content: { gap: gapXl }, fields: { gap: gapL } });

/** The bank account as the checkout service wants it, of what a passenger types. */
const createUpdateCheckoutBankAccountWithValidatedIBAN = (translate: (key: string) => string) =>
  updateCheckoutBankAccount.extend({
    accountHolder: updateCheckoutBankAccount.shape.accountHolder.transform(sanitizeString),
    iban: z
      .string()
      .transform(normalizeIban)
      .refine(isValidIban, translate("translationBundle:paymentSelection:sepaDetails:invalidIban")),
  });

/** The service's own rules bring no messages for passengers. */
const describeMistake: z.core.$ZodErrorMap = ({ code, input }) => {
  // A field that was never filled is undefined, a cleared one is empty; both ask for input,
  // whichever rule they break. A message that a rule brings itself goes first in zod, as the one
  // of the IBAN check does.
  if (input === undefined || input === "") return i18n.t("general:msg_please_enter");
  // For other codes undefined leaves the wording to zod.
  return code === "invalid_format" ? i18n.t("validation:regex.outerBlanks") : undefined;
};

/** The form for the bank account of a direct debit. It stays on the device. */
export const AddSEPADetailsModal = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const leave = useLeaveFinishedForm("setFinishedAddSepaDetails");
  // Fills the form once: react-hook-form keeps the default values of the first render, so a later
  // change in the store doesn't overwrite what is being typed.
  const bankAccount = useAppSelector(selectBankAccount);
  // The message about a wrong IBAN is translated while the schema is created, so the schema has to
  // be built again when t changes, as it does with the language. Stripping drops fields that the
  // schema doesn't know instead of failing on them.
  const schema = useMemo(() => createUpdateCheckoutBankAccountWithValidatedIBAN(t).strip(), [t]);
  // With "onTouched" a field is first checked when it is left and from then on at each change, so
  // nobody is told of a mistake while typing the first characters of an IBAN.
  const { control, formState, handleSubmit } = useForm({
    mode: "onTouched",
    resolver: zodResolver(schema, { error: describeMistake }),
    defaultValues: { accountHolder: bankAccount?.accountHolder, iban: bankAccount?.iban },
  });
  usePreventCloseFlightSearchAndBook();

  return (
    <FormPage
      header={{
        title: t(`${TEXTS}:title`),
        rightButtonTitle: t(["translationBundle:buttons:done", "general:done"]),
        isSaveEnabled: formState.isValid,
        onSavePress: handleSubmit(({ accountHolder, iban }) => {
          // These values are the schema's output, not the raw input: the holder has been through
          // sanitizeString and the IBAN through normalizeIban. handleSubmit gets here only if the
          // check has passed.
          dispatch(flightSearchSlice.actions.setBankAccount({ accountHolder, iban }));
          // Comes after the dispatch, so the account is in the store before the form is left.
          // Returning the result lets handleSubmit wait for it if it is a promise.
          return leave();
        }),
      }}
      contentStyle={styles.content}
    >
      <FormIntro
        picture={<PaymentOptionIllustration />}
        text={t(`${TEXTS}:subline`)}
        testID={generateTestID([MODAL_ID, "subline_text"])}
      />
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
    </FormPage>
  );
};
AddSEPADetailsModal.displayName = "AddSEPADetailsModal";

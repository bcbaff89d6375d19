import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { Tokens } from "@/ui/design-system/tokens";
import { CountryField } from "@/ui/forms/CountryField";
import { FormTextInput } from "@/ui/forms/FormTextInput";
import { SectionHeadline } from "./SectionHeadline";
import type { BillingContactForm } from "./useBillingContactForm";
import { useFieldProps } from "./useFieldProps";
import { useMoveAfterChange } from "./useMoveAfterChange";

interface BillingAddressSectionProps {
  form: BillingContactForm;
  testID: string;
}

const styles = StyleSheet.create({ fields: { gap: Tokens.spacing.gapL } });

export const BillingAddressSection = ({ form, testID }: BillingAddressSectionProps) => {
  const { t } = useTranslation();
  const { describe, describeText } = useFieldProps(form, testID);
  const { control, countryId } = form;
  const hasStates = countryId === "US";
  const move = useMoveAfterChange(hasStates);

  return (
    <View style={styles.fields} testID={testID}>
      <SectionHeadline
        text={t("translationBundle:addBillingContact:sectionBillingAddress")}
        sectionID={testID}
      />
      <CountryField
        {...describe("country", "country")}
        codeName="id"
        value={countryId}
        onSelect={form.changeCountry}
        error={form.countryError}
      />
      <FormTextInput
        {...describeText("zip", "postal_code", "city")}
        control={control}
        name="postalCode"
        autoComplete="postal-code"
        autoCapitalize="characters"
      />
      <FormTextInput
        {...describeText("city", "city", hasStates ? "federalState" : "addressLine1")}
        control={control}
        name="city"
        textContentType="addressCity"
        autoCapitalize="words"
      />
      {hasStates && (
        <FormTextInput
          {...describeText("state", "state", "addressLine1")}
          control={control}
          name="federalState"
          textContentType="addressState"
          autoCapitalize="words"
        />
      )}
      <Animated.View layout={move} style={styles.fields}>
        <FormTextInput
          {...describeText("street", "address_line_1", "addressLine2")}
          control={control}
          name="addressLine1"
          autoComplete="address-line1"
          autoCapitalize="words"
        />
        <FormTextInput
          {...describeText("additionalAddress", "address_line_2")}
          hint={t("translationBundle:addBillingContact:additionalAddressHint", "")}
          control={control}
          name="addressLine2"
          autoComplete="address-line2"
          returnKeyType="done"
        />
      </Animated.View>
    </View>
  );
};

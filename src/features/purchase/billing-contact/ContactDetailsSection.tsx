import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import Animated, { FadeInUp, FadeOutUp, LayoutAnimationConfig } from "react-native-reanimated";
import { normalizePhoneNumber } from "@/common/phoneNumbers";
import { sanitizeString } from "@/common/texts";
import { isIOS } from "@/services/platform/platform";
import { TextInput } from "@/ui/components/TextInput";
import { Tokens } from "@/ui/design-system/tokens";
import { FormTextInput } from "@/ui/forms/FormTextInput";
import { SectionHeadline } from "./SectionHeadline";
import type { BillingContactForm } from "./useBillingContactForm";
import { useFieldProps } from "./useFieldProps";
import { useMoveAfterChange } from "./useMoveAfterChange";

interface ContactDetailsSectionProps {
  form: BillingContactForm;
  /** The names of passengers are known. */
  showOtherContactFields: boolean;
  testID: string;
}

const styles = StyleSheet.create({ fields: { gap: Tokens.spacing.gapL } });

const appear = FadeInUp.duration(350);
const disappear = FadeOutUp.duration(150);

export const ContactDetailsSection = ({
  form,
  showOtherContactFields,
  testID,
}: ContactDetailsSectionProps) => {
  const { t } = useTranslation();
  const { describeText } = useFieldProps(form, testID);
  const move = useMoveAfterChange(showOtherContactFields);
  const { control } = form;

  return (
    <View style={styles.fields} testID={testID}>
      <SectionHeadline
        text={t([
          "translationBundle:addBillingContact:contactDetails:headline",
          "translationBundle:billingContact:items:contactDetails",
        ])}
        sectionID={testID}
      />
      <LayoutAnimationConfig skipEntering>
        {showOtherContactFields && (
          <Animated.View entering={appear} exiting={disappear} style={styles.fields}>
            <TextInput
              {...describeText("firstAndMiddleName", "given_names", "lastName")}
              value={form.givenNames}
              onChangeText={form.changeGivenNames}
              onBlur={form.finishGivenNames}
              error={form.givenNamesError}
              autoComplete="given-name"
              autoCapitalize="words"
            />
            <FormTextInput
              {...describeText("lastName", "last_name", "company")}
              control={control}
              name="lastName"
              autoComplete="family-name"
              autoCapitalize="words"
            />
            <FormTextInput
              {...describeText("company", "company", "email")}
              control={control}
              name="company"
              autoComplete={isIOS ? "organization" : undefined}
              autoCapitalize="words"
            />
          </Animated.View>
        )}
      </LayoutAnimationConfig>
      <Animated.View layout={move} style={styles.fields}>
        <FormTextInput
          {...describeText("email", "email", "mobilePhone")}
          control={control}
          name="email"
          keyboardType="email-address"
          autoComplete="email"
          autoCapitalize="none"
        />
        <FormTextInput
          {...describeText("phone", "phone_number")}
          hint={t("translationBundle:addBillingContact:phoneHint", "")}
          control={control}
          name="mobilePhone"
          format={(text) => normalizePhoneNumber(sanitizeString(text))}
          keyboardType="phone-pad"
          autoComplete="tel"
        />
      </Animated.View>
    </View>
  );
};

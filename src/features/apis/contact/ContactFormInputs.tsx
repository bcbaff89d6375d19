import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { toNameCase } from "@/common/names";
import { addSpacesBetween } from "@/common/texts";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { Separator } from "@/ui/components/Separator";
import { Text } from "@/ui/components/Text";
import { TextInput } from "@/ui/components/TextInput";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { createFormPageStyles } from "@/ui/forms/createFormPageStyles";
import type { ApisContactDetails } from "../records/ApisContactRequest";

export interface ContactErrors {
  email: string;
  phone: string;
}

interface ContactFormInputsProps {
  passenger: ApisContactDetails;
  passengerCount: number;
  index: number;
  /** Keys of texts; "" where nothing is wrong. */
  errors: readonly ContactErrors[];
  onChange: (index: number, field: "email" | "phone", value: string) => void;
  inheritAll: () => void;
}

/** How the airline reaches one passenger. */
export const ContactFormInputs = ({
  passenger,
  passengerCount,
  index,
  errors,
  onChange,
  inheritAll,
}: ContactFormInputsProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createFormPageStyles);
  const { firstName, lastName, email, phone } = passenger;
  const getError = (field: keyof ContactErrors) => {
    const key = errors[index]?.[field];
    return key ? t(`general:${key}`) : undefined;
  };

  return (
    <View style={styles.fields}>
      <Text role="heading" {...textLooks.strong}>
        {toNameCase(addSpacesBetween([firstName, lastName]))}
      </Text>
      <TextInput
        iconName="Email"
        label={t("general:email")}
        value={email}
        onChangeText={(text) => onChange(index, "email", text)}
        error={getError("email")}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        identityTag="email"
      />
      <TextInput
        iconName="Phone"
        label={t("general:phone_number")}
        value={phone}
        onChangeText={(text) => onChange(index, "phone", text)}
        error={getError("phone")}
        keyboardType="phone-pad"
        autoComplete="tel"
        identityTag="phone_number"
      />
      {index === 0 && passengerCount > 1 && (
        <ButtonWithClickLogging
          type="secondary"
          label={t("general:inherit_all")}
          identityTag="inherit_all"
          onPress={inheritAll}
        />
      )}
      {index < passengerCount - 1 && <Separator />}
    </View>
  );
};

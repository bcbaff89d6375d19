/*
 * Picks what a payment method shows by its type. A direct debit gets the account display, a credit
 * card an intro with a button, and a bank transfer a text with a button that calls onMorePress.
 * The handlers, the pending flag and the test ID share their names with the props of the account
 * display, so the direct debit branch can pass them on whole.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Button } from "@/ui/components/Button";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { PaymentMethodType } from "../PaymentMethodType";
import { PaymentMethodIntro } from "./PaymentMethodIntro";
import { SepaDetailsDisplay, type SepaDetailsDisplayProps } from "./SepaDetailsDisplay";

/**
 * The account is left out of the inherited props and comes back as data, since it concerns one of
 * the types alone.
 */
interface PaymentMethodDetailsProps extends Omit<SepaDetailsDisplayProps, "sepaData"> {
  paymentMethodType: PaymentMethodType;
  /** Of a direct debit. */
  data?: SepaDetailsDisplayProps["sepaData"];
  /**
   * Used for a bank transfer alone.
   */
  onMorePress?: () => void;
}

const TEXTS = "translationBundle:paymentSelection:paymentMethod";
const TRANSFER_BUTTON = `${TEXTS}:bankTransfer:moreLinkLabel`;

const styles = StyleSheet.create({
  details: { alignItems: "flex-start", gap: Tokens.spacing.gapM },
  withoutSideSpace: { paddingHorizontal: 0 },
});

/** What a way to pay means, and what the passenger does to choose it. */
export const PaymentMethodDetails = ({
  paymentMethodType,
  data,
  onMorePress,
  ...sepaProps
}: PaymentMethodDetailsProps) => {
  const { t } = useTranslation();
  // Read from the rest props without being removed there, because the direct debit branch spreads
  // the same object.
  const { onAdd, isPending, testID } = sepaProps;

  switch (paymentMethodType) {
    case PaymentMethodType.Sepa:
      return <SepaDetailsDisplay {...sepaProps} sepaData={data} />;
    case PaymentMethodType.CreditCard:
      return (
        <PaymentMethodIntro
          textGroup="creditCard"
          onAdd={onAdd}
          isPending={isPending}
          testID={testID}
        />
      );
    // Nothing in this branch calls onAdd; its button just asks for more information.
    case PaymentMethodType.BankTransfer:
      return (
        <View style={styles.details}>
          <Text testID={generateTestID([testID, "intro"])}>{t(`${TEXTS}:bankTransfer:intro`)}</Text>
          <Button
            type="ghost"
            size="small"
            rightIcon="ArrowFilledSmallBottom"
            label={t(TRANSFER_BUTTON)}
            identityTag={TRANSFER_BUTTON}
            onPress={onMorePress}
            style={styles.withoutSideSpace}
            testID={generateTestID([testID, "more_button"])}
          />
        </View>
      );
    // A type without a case leaves its row without details.
    default:
      return null;
  }
};

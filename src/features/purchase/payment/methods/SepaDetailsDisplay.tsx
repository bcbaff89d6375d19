/*
 * Shows a bank account with an edit button or, while the account is missing or incomplete, an
 * intro with a button to add one. The data alone decides, so the display switches over as soon as
 * the parent passes a full account. Both states give the same pending flag to their button, and
 * either button is left out when its handler is missing.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Button } from "@/ui/components/Button";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { LabelledText } from "@/ui/navigation/flow/LabelledText";
import { PaymentMethodIntro } from "./PaymentMethodIntro";

export interface SepaDetailsDisplayProps {
  /**
   * Null and undefined both count as no account yet.
   */
  sepaData?: { accountHolder: string; iban: string } | null;
  onAdd?: () => unknown;
  onEdit?: () => unknown;
  /** The choice that the button has started is under way. */
  isPending?: boolean;
  testID?: string;
}

const TEXTS = "translationBundle:paymentSelection";
/**
 * The key serves twice: translated as the button's label, and as it is for identityTag.
 */
const EDIT_BUTTON = `${TEXTS}:paymentMethod:sepa:editButtonLabel`;

const styles = StyleSheet.create({
  details: { alignItems: "flex-start", gap: Tokens.spacing.gapM },
});

interface PaymentDetailRowProps {
  label: string;
  value: string;
  testID?: string;
}

/**
 * Turns one test ID into two, so label and value can be found apart: the ID built for "iban" is
 * passed on once with "label" and once with "value".
 */
const PaymentDetailRow = ({ label, value, testID }: PaymentDetailRowProps) => (
  <View>
    <LabelledText
      label={label}
      text={value}
      labelTestID={generateTestID([testID, "label"])}
      textTestID={generateTestID([testID, "value"])}
    />
  </View>
);

/** The bank account of a direct debit, or the way to enter one. */
export const SepaDetailsDisplay = ({
  sepaData,
  onAdd,
  onEdit,
  isPending,
  testID,
}: SepaDetailsDisplayProps) => {
  const { t } = useTranslation();

  // An empty text counts as missing too, so an IBAN without a holder still leads to the intro.
  // Whether the IBAN is valid isn't checked here. Below this point both fields are known to be
  // filled.
  if (!sepaData?.iban || !sepaData.accountHolder) {
    return (
      <PaymentMethodIntro textGroup="sepa" onAdd={onAdd} isPending={isPending} testID={testID} />
    );
  }
  return (
    <View style={styles.details}>
      <PaymentDetailRow
        label={t(`${TEXTS}:sepaDetails:iban`)}
        value={sepaData.iban}
        testID={generateTestID([testID, "iban"])}
      />
      <PaymentDetailRow
        label={t(`${TEXTS}:sepaDetails:cardHolder`)}
        value={sepaData.accountHolder}
        testID={generateTestID([testID, "card_holder"])}
      />
      {onEdit && (
        <Button
          type="secondary"
          size="small"
          rightIcon="EditPenOutline"
          label={t(EDIT_BUTTON)}
          identityTag={EDIT_BUTTON}
          isLoading={isPending}
          onPress={onEdit}
          testID={generateTestID([testID, "edit_button"])}
        />
      )}
    </View>
  );
};

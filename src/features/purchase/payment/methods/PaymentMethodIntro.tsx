/*
 * Shows the intro text of a payment method and, if a handler is given, a button that starts the
 * choice. Both texts are looked up under the group that textGroup names, so a new group needs an
 * "intro" and a "buttonLabel" there.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Button } from "@/ui/components/Button";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";

interface PaymentMethodIntroProps {
  /** Under "translationBundle:paymentSelection:paymentMethod:". */
  textGroup: "creditCard" | "sepa";
  /**
   * Without it the text stands alone, with no button.
   */
  onAdd?: () => unknown;
  /** The choice that the button has started is under way. */
  isPending?: boolean;
  testID?: string;
}

const styles = StyleSheet.create({
  details: { alignItems: "flex-start", gap: Tokens.spacing.gapM },
});

/** What a way to pay means, with the button that chooses it. */
export const PaymentMethodIntro = ({
  textGroup,
  onAdd,
  isPending,
  testID,
}: PaymentMethodIntroProps) => {
  const { t } = useTranslation();
  const texts = `translationBundle:paymentSelection:paymentMethod:${textGroup}`;
  // Kept as a key because the button needs it twice: translated as its label, and as it is for
  // identityTag, which so stays the same in every language.
  const buttonLabelKey = `${texts}:buttonLabel`;

  return (
    <View style={styles.details}>
      <Text testID={generateTestID([testID, "intro"])}>{t(`${texts}:intro`)}</Text>
      {onAdd && (
        <Button
          type="primary"
          size="small"
          rightIcon="PlusCircleOutline"
          label={t(buttonLabelKey)}
          identityTag={buttonLabelKey}
          isLoading={isPending}
          onPress={onAdd}
          testID={generateTestID([testID, "add_button"])}
        />
      )}
    </View>
  );
};

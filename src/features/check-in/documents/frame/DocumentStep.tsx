import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import type { StackScreen } from "@/navigation/routeNames";
import type { Delivery } from "@/services/backend/delivery/records";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { useStickyBottom, useStickyBottomAppNavigation } from "@/ui/navigation/stickyBottom";
import { getNextOCIStep } from "../../flow/stepOrder";
import { OnlineCheckInBottom } from "../../step-frame/OnlineCheckInBottom";
import { OnlineCheckInModalContainer } from "../../step-frame/OnlineCheckInModalContainer";

interface DocumentStepProps {
  /** The step's own route, from which the next one follows. */
  screenKey: StackScreen;
  delivery: Delivery | undefined;
  title: string;
  subtitle: string;
  buttonLabel: string;
  isButtonDisabled?: boolean;
  /** Called before the next step opens. */
  onContinue?: () => void;
  testID: string;
  /** A card for each passenger. */
  children: ReactNode;
}

const styles = StyleSheet.create({ header: { gap: Tokens.spacing.gapXxl } });

/** A step that only some check-ins have; it shows what is known of each passenger. */
export const DocumentStep = ({
  screenKey,
  delivery,
  title,
  subtitle,
  buttonLabel,
  isButtonDisabled = false,
  onContinue,
  testID,
  children,
}: DocumentStepProps) => {
  const navigation = useStickyBottomAppNavigation();

  const openNextStep = () => {
    onContinue?.();
    if (!delivery) return;
    const nextStep = getNextOCIStep({ currentConditionalStepKey: screenKey, delivery });
    navigation.navigate(nextStep, { deliveryId: delivery.id });
  };

  useStickyBottom(
    <OnlineCheckInBottom
      buttonLabel={buttonLabel}
      onPress={openNextStep}
      isButtonDisabled={!delivery || isButtonDisabled}
      buttonTestID={generateTestID([testID, "continue_button"])}
    />,
  );

  return (
    <OnlineCheckInModalContainer title={title} subtitle={subtitle} headerStyle={styles.header}>
      {children}
    </OnlineCheckInModalContainer>
  );
};

/*
 * Draws the buttons below a passenger's form and passes each press to its callback, holding no
 * state. Whether the input is checked first is up to the parent: PAXDetails wraps onContinue and
 * onAdd in its validation but passes onBack and onRemove on as they are.
 */
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { ButtonName } from "@/services/platform/analytics";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { createFormPageStyles } from "@/ui/forms/createFormPageStyles";

interface PAXButtonsProps {
  onContinue: () => void;
  onBack: () => void;
  /**
   * Must keep the current passenger before it opens a new form, as this button is pressed instead
   * of continue.
   */
  onAdd: () => void;
  /** Absent for the first passenger, who can't be removed. */
  onRemove?: () => void;
}

/**
 * Without onRemove the last button is left out altogether, not just disabled.
 */
export const PAXButtons = ({ onContinue, onBack, onAdd, onRemove }: PAXButtonsProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createFormPageStyles);

  return (
    <View style={styles.buttons}>
      <ButtonWithClickLogging
        type="primary"
        name={ButtonName.TOUR_OPERATOR_PAX_CONTINUE}
        label={t("general:continue")}
        onPress={onContinue}
      />
      <ButtonWithClickLogging
        name={ButtonName.TOUR_OPERATOR_PAX_BACK}
        label={t("general:back")}
        onPress={onBack}
      />
      <ButtonWithClickLogging
        name={ButtonName.TOUR_OPERATOR_PAX_ADD}
        label={t("general:add_another_passenger")}
        onPress={onAdd}
      />
      {onRemove && (
        <ButtonWithClickLogging
          type="primary"
          name={ButtonName.TOUR_OPERATOR_PAX_REMOVE}
          label={t("general:remove_passenger")}
          onPress={onRemove}
          identityTag="remove_passenger"
        />
      )}
    </View>
  );
};

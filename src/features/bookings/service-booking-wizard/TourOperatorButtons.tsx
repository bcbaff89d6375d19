/*
 * Draws the continue and back buttons of a wizard page, either of which can be hidden. The spacer
 * appears only when both are there to be kept apart.
 */
import { useTranslation } from "react-i18next";
import { ButtonName } from "@/services/platform/analytics";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { Spacer } from "@/ui/components/Spacer";

interface TourOperatorButtonsProps {
  onNext?: () => void;
  onBack?: () => void;
  hideNext?: boolean;
  hideBack?: boolean;
  /**
   * Disables the back button only; continue stays pressable.
   */
  isLoading?: boolean;
}

/**
 * Both buttons show by default, even without a callback, so a page that lacks one must hide its
 * button explicitly.
 */
export const TourOperatorButtons = ({
  onNext,
  onBack,
  hideNext,
  hideBack,
  isLoading,
}: TourOperatorButtonsProps) => {
  const { t } = useTranslation();

  return (
    <>
      {!hideNext && (
        <ButtonWithClickLogging
          type="primary"
          name={ButtonName.TOUR_OPERATOR_CONTINUE}
          label={t("general:continue")}
          onPress={onNext}
          identityTag="continue"
        />
      )}
      {!hideNext && !hideBack && <Spacer />}
      {!hideBack && (
        <ButtonWithClickLogging
          name={ButtonName.TOUR_OPERATOR_BACK}
          label={t("general:back")}
          onPress={onBack}
          disabled={isLoading}
          identityTag="back"
        />
      )}
    </>
  );
};

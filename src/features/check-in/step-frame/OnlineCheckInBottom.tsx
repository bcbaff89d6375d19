import type { ButtonProps } from "@/ui/components/Button";
import { StepBottom } from "@/ui/navigation/flow/StepBottom";

interface OnlineCheckInBottomProps {
  hint?: string;
  /** The button takes no second press while the returned promise is open. */
  onPress: ButtonProps["onPress"];
  buttonLabel: string;
  isButtonDisabled?: boolean;
  isLoading?: boolean;
  buttonTestID?: string;
  identityTag?: string;
  trackingData?: object;
}

/** What a check-in step puts into the area at the bottom: the one button that leads on. */
export const OnlineCheckInBottom = ({
  hint,
  onPress,
  buttonLabel,
  isButtonDisabled = false,
  isLoading = false,
  buttonTestID,
  identityTag,
  trackingData,
}: OnlineCheckInBottomProps) => (
  <StepBottom
    hint={hint}
    buttonProps={[
      {
        label: buttonLabel,
        onPress,
        disabled: isButtonDisabled,
        isLoading,
        testID: buttonTestID,
        identityTag: identityTag && `${identityTag}_continue_Button`,
        trackingData,
      },
    ]}
  />
);

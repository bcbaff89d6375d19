import { type ButtonName, LogEvent, logAnalyticsEvent } from "@/services/platform/analytics";
import { useAppSelector } from "@/state/hooks";
import { Button, type ButtonProps } from "./Button";

/** The button of a screen's main action: with the user's consent each press is logged under its name. */
export const ButtonWithClickLogging = ({
  name,
  onPress,
  ...props
}: ButtonProps & { name?: ButtonName }) => {
  const allowTracking = useAppSelector(({ system }) => system.allowTracking);

  const press: ButtonProps["onPress"] = (event) => {
    if (!onPress) return;
    if (allowTracking) {
      const id = name || props.testID;
      logAnalyticsEvent(LogEvent.USER_CLICKS_BUTTON, { label: props.label, id });
    }
    return onPress(event);
  };

  return <Button {...props} onPress={press} />;
};

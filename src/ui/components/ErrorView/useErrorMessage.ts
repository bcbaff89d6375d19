import { useTranslation } from "react-i18next";
import catalogue from "@/i18n/resources/en/errorMessages.json";
import { QueryWithExtensionsErrorCode } from "@/services/backend/queries/QueryWithExtensionsErrorCode";
import { openAppSettings } from "@/services/platform/permissions";

export interface ErrorMessageProps {
  /** Left out, the failure counts as one of the class "other". */
  errorCode?: QueryWithExtensionsErrorCode;
  /** What failed, as a key of the table "errorMessages" without the error class: "error_cart". */
  errorMessageKey?: string;
  /** These three take the place of the error class's own texts. */
  heading?: string;
  message?: string;
  buttonText?: string;
  /** Left out, there is no button, except for the settings while the device is offline. */
  onTryAgain?: () => void;
  isTryingAgain?: boolean;
  hideButton?: boolean;
}

const { Timeout, Offline, Other } = QueryWithExtensionsErrorCode;

const errorClasses = {
  [Timeout]: {
    heading: "errorMessages:no_connection_title",
    message: "errorMessages:no_connection_body_default",
    button: "errorMessages:try_again",
    icon: "ArrowRotate",
    featureEnding: "timeout",
  },
  [Offline]: {
    heading: "errorMessages:offline_title",
    message: "errorMessages:offline_body",
    button: "general:open_settings",
    icon: undefined,
    featureEnding: "offline",
  },
  [Other]: {
    heading: "errorMessages:something_went_wrong_title",
    message: "errorMessages:something_went_wrong_body_default",
    button: "errorMessages:try_again",
    icon: "ArrowRotate",
    featureEnding: "default",
  },
} as const;

/** Texts and button for a failed load or save. */
export const useErrorMessage = ({
  errorCode = Other,
  errorMessageKey,
  heading,
  message,
  buttonText,
  onTryAgain,
  isTryingAgain,
  hideButton,
}: ErrorMessageProps) => {
  const { t } = useTranslation();
  const errorClass = errorClasses[errorCode] ?? errorClasses[Other];
  const featureKey = `${errorMessageKey}_${errorClass.featureEnding}`;
  const hasFeatureText = Boolean(errorMessageKey) && Object.hasOwn(catalogue, featureKey);
  const onPress = errorCode === Offline ? openAppSettings : onTryAgain;

  return {
    heading: heading ?? t(errorClass.heading),
    message: message ?? t(hasFeatureText ? `errorMessages:${featureKey}` : errorClass.message),
    button:
      onPress && !hideButton
        ? {
            label: buttonText ?? t(errorClass.button),
            rightIcon: errorClass.icon,
            isLoading: isTryingAgain,
            onPress,
          }
        : undefined,
  };
};

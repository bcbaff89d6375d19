/*
 * Passes the error props through useErrorMessage and lays the result out as a warning banner; when
 * there is nothing to do, the button is undefined.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { Banner } from "../Banner";
import { type ErrorMessageProps, useErrorMessage } from "./useErrorMessage";

/** The warning above a form. */
export const ErrorBanner = ({
  style,
  ...props
}: ErrorMessageProps & { style?: StyleProp<ViewStyle> }) => {
  const { heading, message, button } = useErrorMessage(props);

  return (
    <Banner
      status="warning"
      title={heading}
      description={message}
      readMoreButtonProps={button}
      style={style}
    />
  );
};

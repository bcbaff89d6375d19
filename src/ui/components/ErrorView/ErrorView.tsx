/*
 * Fills the place of a content that failed to load with a picture, a heading, a message and, if
 * there is an action, a button. The texts and the button come from useErrorMessage, while the
 * picture is chosen here from the error code and the children. The view keeps no state, so new
 * props are enough to change what it says.
 */
import type { PropsWithChildren } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { QueryWithExtensionsErrorCode } from "@/services/backend/queries/QueryWithExtensionsErrorCode";
import { tID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { ExclamationMark } from "@/ui/illustrations/ExclamationMark";
import { NoNetwork } from "@/ui/illustrations/NoNetwork";
import { Button } from "../Button";
import { Spacer } from "../Spacer";
import { Text } from "../Text";
import { type ErrorMessageProps, useErrorMessage } from "./useErrorMessage";

/** The children take the place of the picture, except for timeouts, which have their own. */
export interface ErrorViewProps extends PropsWithChildren<ErrorMessageProps> {
  /**
   * Comes after the view's own box style, so equal properties given here win.
   */
  style?: StyleProp<ViewStyle>;
}

const createStyles = ({ colors: { content }, spacing }: StyleContext) =>
  StyleSheet.create({
    box: {
      flex: 1,
      alignItems: "center",
      justifyContent: "center",
      paddingHorizontal: spacing.gapL,
    },
    message: { color: content.secondary },
    button: { alignSelf: "stretch" },
  });

/** Tells in place of a content why it isn't there. */
export const ErrorView = ({ children, style, ...props }: ErrorViewProps) => {
  const styles = useThemeAwareObject(createStyles);
  const { heading, message, button } = useErrorMessage(props);
  // The code is compared as it was passed, before the hook fills in its default, so a missing code
  // takes the second branch. There only null or undefined children give way to the exclamation
  // mark; a child of false would leave the place empty.
  const picture =
    props.errorCode === QueryWithExtensionsErrorCode.Timeout ? (
      <NoNetwork />
    ) : (
      (children ?? <ExclamationMark />)
    );

  // The top edge is left out, so no inset is added there. The hook's button is spread first, which
  // lets the type, style and testID set here win.
  return (
    <SafeAreaView
      edges={["bottom", "left", "right"]}
      style={[styles.box, style]}
      testID={tID("error_modal_full")}
    >
      <View testID={tID("error_modal_full_top_icon")}>{picture}</View>
      <Spacer size="gapXl" />
      <Text center role="heading" {...textLooks.heading} testID="error_modal_full_main_text">
        {heading}
      </Text>
      <Spacer />
      <Text center style={styles.message} testID={tID("error_modal_full_subline")}>
        {message}
      </Text>
      <Spacer size="gapXxl" />
      {button && (
        <Button
          {...button}
          type="secondary"
          style={styles.button}
          testID={tID("error_modal_full_cta")}
        />
      )}
    </SafeAreaView>
  );
};

import type { FocusEvent } from "react";
import { StyleSheet, View } from "react-native";
import { isBrowser } from "@/services/platform/platform";
import { SimpleTextInput, type SimpleTextInputProps } from "../TextInput";

const styles = StyleSheet.create({
  // The phone's text field would keep the touches that are meant for the frame around it.
  box: { flex: 1, flexDirection: "row", pointerEvents: isBrowser ? "auto" : "none" },
});

/** The browser would give the focus to the text, where no key opens anything. */
const browserProps: object = isBrowser
  ? { onFocus: ({ target }: FocusEvent<HTMLElement>) => target.closest("button")?.focus() }
  : {};

/** The text in a field whose frame opens a chooser. Screen readers hear it from the frame. */
export const ChosenValue = (
  props: Pick<SimpleTextInputProps, "value" | "placeholder" | "error" | "testID">,
) => (
  <View {...browserProps} aria-hidden style={styles.box}>
    <SimpleTextInput {...props} editable={false} />
  </View>
);

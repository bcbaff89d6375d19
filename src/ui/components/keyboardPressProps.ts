import type { TextProps } from "react-native";

/** The phone's screen readers press a text themselves; only the browser needs keys for it. */
export const keyboardPressProps = (_props: TextProps): TextProps => ({});

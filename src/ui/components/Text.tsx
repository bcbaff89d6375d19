/*
 * Renders the platform's text in the theme's colours and the running platform's type categories.
 * The category styles are picked once, when the module is loaded, while colours and gaps come from
 * the theme during rendering. `Text` layers them into one style array and passes its remaining
 * props, the ref among them, on to the platform's component.
 */
import type { ComponentProps } from "react";
import { Text as PlatformText, StyleSheet, type TextStyle } from "react-native";
import { isBrowser, selectByPlatform } from "@/services/platform/platform";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import type { SpacingToken } from "@/ui/design-system/tokens";
import {
  TextCategoryAndroid,
  TextCategoryIOS,
  TextCategoryStyleAndroid,
  TextCategoryStyleIOS,
} from "@/ui/design-system/typography";
import { keyboardPressProps } from "./keyboardPressProps";

export type TextStatus = "regular" | "error" | "success" | "inverted" | "ghost" | "secondary";

export interface TextProps extends ComponentProps<typeof PlatformText> {
  categoryIOS?: TextCategoryIOS;
  categoryAndroid?: TextCategoryAndroid;
  status?: TextStatus;
  /** Space below the text. */
  spacing?: SpacingToken;
  center?: boolean;
}

const categoryStyles = StyleSheet.create(
  selectByPlatform<Record<string, TextStyle>>({
    ios: TextCategoryStyleIOS,
    android: TextCategoryStyleAndroid,
  }),
);
/**
 * Applies when no category is given for the running platform, or when the given name has no style
 * there.
 */
const normalStyle =
  categoryStyles[
    selectByPlatform<string>({
      ios: TextCategoryIOS.BodyRegular,
      android: TextCategoryAndroid.BodyMedium,
    })
  ];

const styles = StyleSheet.create({
  // In the browser this would lift a text inside a text off its line's baseline.
  verticallyCentred: isBrowser ? {} : { textAlignVertical: "center" },
  centred: { textAlign: "center" },
});

/**
 * `satisfies` makes the compiler demand a colour for each status, so a new `TextStatus` needs an
 * entry here.
 */
const createThemeValues = ({ colors: { content }, spacing }: StyleContext) => ({
  colors: {
    regular: content.primary,
    error: content.negative,
    success: content.positive,
    inverted: content.inversePrimary,
    ghost: content.tertiary,
    secondary: content.secondary,
  } satisfies Record<TextStatus, string>,
  spacing,
});

export const Text = ({
  categoryIOS,
  categoryAndroid,
  status = "regular",
  spacing,
  center,
  style,
  ...platformProps
}: TextProps) => {
  const theme = useThemeAwareObject(createThemeValues);
  // Only the running platform's category counts: on Android a lone `categoryIOS` leaves this
  // undefined.
  const category = selectByPlatform<string | undefined>({
    ios: categoryIOS,
    android: categoryAndroid,
  });

  // Later entries win, so the caller's `style` has to stay last to override even the status
  // colour. In the same way the caller's own props override those from `keyboardPressProps`.
  return (
    <PlatformText
      {...keyboardPressProps(platformProps)}
      {...platformProps}
      style={[
        (category && categoryStyles[category]) || normalStyle,
        spacing && { marginBottom: theme.spacing[spacing] },
        styles.verticallyCentred,
        center && styles.centred,
        { color: theme.colors[status] },
        style,
      ]}
    />
  );
};

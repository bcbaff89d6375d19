/*
 * Gives React Navigation the app's colours and faces, so that what it draws itself matches the
 * screens. It is a fixed object: toggling the theme in `ThemeProvider` doesn't change it.
 */
import type { Theme as NavigationTheme } from "@react-navigation/native";
import { Primitives, Tokens } from "../tokens";
import { FontFamily } from "../typography";

/**
 * The same for each style, since the face itself carries the weight.
 */
const fontWeight = "normal";

export const DEFAULT_NAV_LIGHT_THEME: NavigationTheme = {
  dark: false,
  colors: {
    background: Tokens.background.primary,
    border: Tokens.border.tertiary,
    card: Tokens.background.primary,
    notification: Primitives.color.brand.brand1,
    primary: Tokens.background.inversePrimary,
    text: Tokens.content.primary,
  },
  fonts: {
    regular: { fontFamily: FontFamily.Regular, fontWeight },
    medium: { fontFamily: FontFamily.Regular, fontWeight },
    bold: { fontFamily: FontFamily.Bold, fontWeight },
    heavy: { fontFamily: FontFamily.Heavy, fontWeight },
  },
};

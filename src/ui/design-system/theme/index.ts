export { DEFAULT_NAV_LIGHT_THEME } from "./DEFAULT_NAV_LIGHT_THEME";
export { ThemeProvider } from "./ThemeProvider";
export {
  DEFAULT_DARK_THEME,
  DEFAULT_DARK_THEME_ID,
  DEFAULT_LIGHT_THEME,
  DEFAULT_LIGHT_THEME_ID,
  type Theme,
} from "./themes";
export { useTheme } from "./useTheme";
export { type StyleContext, useThemeAwareObject } from "./useThemeAwareObject";

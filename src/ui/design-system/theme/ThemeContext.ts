import { createContext } from "react";
import { DEFAULT_LIGHT_THEME, type Theme } from "./themes";

interface ThemeContextValue {
  isDark: boolean;
  theme: Theme;
  setTheme: (theme: Theme) => void;
  toggleTheme: () => void;
}

/** The default value styles what is drawn outside the provider, such as the page for crashes. */
export const ThemeContext = createContext<ThemeContextValue>({
  isDark: false,
  theme: DEFAULT_LIGHT_THEME,
  setTheme: () => {},
  toggleTheme: () => {},
});

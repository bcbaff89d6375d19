/*
 * Computes the next theme state for `ThemeProvider`. Where nothing changes it returns the same
 * object, which lets React skip the update.
 */
import {
  DEFAULT_DARK_THEME,
  DEFAULT_DARK_THEME_ID,
  DEFAULT_LIGHT_THEME,
  DEFAULT_LIGHT_THEME_ID,
  type Theme,
} from "./themes";

interface ThemeState {
  theme: Theme;
  isDark: boolean;
}

type ThemeAction =
  | { type: "themeSet"; theme: Theme }
  | { type: "toggled" }
  | { type: "deviceSchemeChanged"; isDark: boolean };

/**
 * Sets theme and flag together, so a flag that differed from the theme agrees with it afterwards.
 */
const toggled = (state: ThemeState): ThemeState => {
  switch (state.theme.id) {
    case DEFAULT_LIGHT_THEME_ID:
      return { theme: DEFAULT_DARK_THEME, isDark: true };
    case DEFAULT_DARK_THEME_ID:
      return { theme: DEFAULT_LIGHT_THEME, isDark: false };
    default:
      return state;
  }
};

export const themeReducer = (state: ThemeState, action: ThemeAction): ThemeState => {
  switch (action.type) {
    case "themeSet":
      // Only ids are compared: a changed theme needs a new id to be taken over. The dark flag
      // stays as it is.
      return action.theme.id === state.theme.id ? state : { ...state, theme: action.theme };
    case "toggled":
      return toggled(state);
    case "deviceSchemeChanged":
      return action.isDark === state.isDark ? state : { ...state, isDark: action.isDark };
  }
};

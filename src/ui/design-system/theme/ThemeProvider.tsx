/*
 * Holds the theme and the dark flag in one reducer and hands them down with their setters. The
 * device's scheme gives the first flag and later overrides it whenever it changes; a toggle holds
 * until then.
 */
import { type PropsWithChildren, useCallback, useEffect, useMemo, useReducer } from "react";
import { useColorScheme } from "react-native";
import { ThemeContext } from "./ThemeContext";
import { themeReducer } from "./themeReducer";
import type { Theme } from "./themes";

export const ThemeProvider = ({ initial, children }: PropsWithChildren<{ initial: Theme }>) => {
  const isDeviceDark = useColorScheme() === "dark";
  const [state, dispatch] = useReducer(themeReducer, { theme: initial, isDark: isDeviceDark });

  // Also runs after the first render, where the reducer finds the same flag and keeps its state.
  useEffect(() => {
    dispatch({ type: "deviceSchemeChanged", isDark: isDeviceDark });
  }, [isDeviceDark]);

  const setTheme = useCallback((theme: Theme) => dispatch({ type: "themeSet", theme }), []);
  const toggleTheme = useCallback(() => dispatch({ type: "toggled" }), []);
  // Keeps its identity while the state does, so consumers don't render again merely because the
  // provider did.
  const value = useMemo(
    () => ({ ...state, setTheme, toggleTheme }),
    [state, setTheme, toggleTheme],
  );

  return <ThemeContext value={value}>{children}</ThemeContext>;
};

import { useContext, useMemo } from "react";
import { type EdgeInsets, SafeAreaInsetsContext } from "react-native-safe-area-context";
import type { Theme } from "./themes";
import { useTheme } from "./useTheme";

export type StyleContext = Theme & { safeAreaInsets: EdgeInsets };

const NO_INSETS: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/**
 * What `createObject`, normally a style factory, makes of the current theme and insets. The factory
 * has to be defined outside the component: a new one in every render means new styles in every render.
 */
export const useThemeAwareObject = <Result>(
  createObject: (context: StyleContext) => Result,
): Result => {
  const themeContext = useTheme();
  const safeAreaInsets = useContext(SafeAreaInsetsContext) ?? NO_INSETS;

  return useMemo(
    () => createObject({ ...themeContext.theme, safeAreaInsets }),
    [createObject, themeContext, safeAreaInsets],
  );
};

import { useContext, useMemo } from "react";
import { type EdgeInsets, SafeAreaInsetsContext } from "react-native-safe-area-context";
import type { Theme } from "./themes";
import { useTheme } from "./useTheme";

export type StyleContext = Theme & { safeAreaInsets: EdgeInsets };

type Factory<Result> = (context: StyleContext) => Result;

const NO_INSETS: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** The newest object of each factory. A list draws hundreds of components that share a few factories. */
const newestObjects = new WeakMap<
  Factory<unknown>,
  { theme: Theme; safeAreaInsets: EdgeInsets; object: unknown }
>();

const getObject = <Result>(
  createObject: Factory<Result>,
  theme: Theme,
  safeAreaInsets: EdgeInsets,
): Result => {
  const newest = newestObjects.get(createObject);
  if (newest?.theme === theme && newest.safeAreaInsets === safeAreaInsets) {
    return newest.object as Result;
  }
  const object = createObject({ ...theme, safeAreaInsets });
  newestObjects.set(createObject, { theme, safeAreaInsets, object });
  return object;
};

/**
 * What `createObject`, normally a style factory, makes of the current theme and insets. The factory
 * has to be defined outside the component: a new one in every render means new styles in every render.
 */
export const useThemeAwareObject = <Result>(createObject: Factory<Result>): Result => {
  const { theme } = useTheme();
  const safeAreaInsets = useContext(SafeAreaInsetsContext) ?? NO_INSETS;

  return useMemo(
    () => getObject(createObject, theme, safeAreaInsets),
    [createObject, theme, safeAreaInsets],
  );
};

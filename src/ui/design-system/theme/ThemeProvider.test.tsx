/*
 * Checks the theme state through the public hooks: what the device's scheme, `toggleTheme` and
 * `setTheme` each change, and how often styles are built. The hooks run inside a `ThemeProvider`
 * that starts with the light theme, except where the default of the context is tested.
 */
import { act, renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { type ColorSchemeName, useColorScheme } from "react-native";
import {
  DEFAULT_DARK_THEME,
  DEFAULT_DARK_THEME_ID,
  DEFAULT_LIGHT_THEME,
  DEFAULT_LIGHT_THEME_ID,
  type StyleContext,
  ThemeProvider,
  useTheme,
  useThemeAwareObject,
} from ".";

const wrapper = ({ children }: PropsWithChildren) => (
  <ThemeProvider initial={DEFAULT_LIGHT_THEME}>{children}</ThemeProvider>
);

/**
 * Needs `useColorScheme` to be a Jest mock already. A new value reaches the provider only with its
 * next render, hence the `rerender` after a change.
 */
const setDeviceScheme = (scheme: ColorSchemeName) =>
  jest.mocked(useColorScheme).mockReturnValue(scheme);

beforeEach(() => setDeviceScheme("light"));

const summarise = ({ theme, isDark }: ReturnType<typeof useTheme>) => [theme.id, isDark];

test("the device's scheme decides the dark flag, never the theme", async () => {
  setDeviceScheme("dark");
  const { result, rerender } = await renderHook(useTheme, { wrapper });
  expect(summarise(result.current)).toEqual([DEFAULT_LIGHT_THEME_ID, true]);

  setDeviceScheme("light");
  await rerender(undefined);
  expect(summarise(result.current)).toEqual([DEFAULT_LIGHT_THEME_ID, false]);
});

test("toggling switches theme and flag together, whatever the device says", async () => {
  setDeviceScheme("dark");
  const { result } = await renderHook(useTheme, { wrapper });

  await act(async () => result.current.toggleTheme());
  expect(summarise(result.current)).toEqual([DEFAULT_DARK_THEME_ID, true]);
  await act(async () => result.current.toggleTheme());
  expect(summarise(result.current)).toEqual([DEFAULT_LIGHT_THEME_ID, false]);
});

test("a theme with the current id changes nothing; one with an id of its own can't be toggled", async () => {
  const { result } = await renderHook(useTheme, { wrapper });
  const { setTheme } = result.current;

  // The colours and the id are compared by id alone: this object is a new one, yet the state keeps
  // the old theme.
  await act(async () => setTheme({ ...DEFAULT_DARK_THEME, id: DEFAULT_LIGHT_THEME_ID }));
  expect(result.current.theme).toBe(DEFAULT_LIGHT_THEME);

  await act(async () => setTheme({ ...DEFAULT_LIGHT_THEME, id: "own" }));
  await act(async () => result.current.toggleTheme());
  // Toggling knows only the two default ids, so a theme with the id "own" stays, and the flag with
  // it.
  expect(summarise(result.current)).toEqual(["own", false]);
  // The setter keeps its identity through all these changes, so effects can depend on it.
  expect(result.current.setTheme).toBe(setTheme);
});

/**
 * Defined once for the module, because the cache of styles is keyed by the factory itself; the
 * mock counts how often it really runs.
 */
const createStyles = jest.fn(({ id, safeAreaInsets }: StyleContext) => ({
  id,
  top: safeAreaInsets.top,
}));
const useStyles = () => ({ styles: useThemeAwareObject(createStyles), theme: useTheme() });

test("styles are built once for all who use them, and again only after a change, also outside every provider", async () => {
  const outside = await renderHook(useStyles);
  expect(outside.result.current.styles).toEqual({ id: DEFAULT_LIGHT_THEME_ID, top: 0 });

  const { result, rerender } = await renderHook(useStyles, { wrapper });
  await rerender(undefined);
  // The call outside the provider already built the styles. Inside, the theme and the empty insets
  // are the same objects, so the cached result is used and the count stays at 1.
  expect(createStyles).toHaveBeenCalledTimes(1);
  await act(async () => result.current.theme.toggleTheme());
  expect(result.current.styles.id).toBe(DEFAULT_DARK_THEME_ID);
  expect(createStyles).toHaveBeenCalledTimes(2);
});

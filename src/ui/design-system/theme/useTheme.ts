/*
 * Reads the nearest theme; outside a provider, the light default with setters that do nothing.
 */
import { useContext } from "react";
import { ThemeContext } from "./ThemeContext";

export const useTheme = () => useContext(ThemeContext);

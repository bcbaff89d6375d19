import { Tokens } from "../tokens";

const { spacing, ...colors } = Tokens;

export interface Theme {
  id: string;
  colors: typeof colors;
  spacing: typeof spacing;
}

export const DEFAULT_LIGHT_THEME_ID = "default-light";
export const DEFAULT_DARK_THEME_ID = "default-dark";

export const DEFAULT_LIGHT_THEME: Theme = { id: DEFAULT_LIGHT_THEME_ID, colors, spacing };

/** There is no dark palette: dark is only the look of the sheets and pickers the platform draws. */
export const DEFAULT_DARK_THEME: Theme = { id: DEFAULT_DARK_THEME_ID, colors, spacing };

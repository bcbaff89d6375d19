/*
 * Copies just the font and color fields that are set, so that spreading the result never
 * overwrites a navigator's default with `undefined`; the color is turned into a string.
 */
import type { TextStyle } from "react-native";

type HeaderTitleStyle = Pick<TextStyle, "fontFamily" | "fontSize" | "fontWeight"> & {
  color?: string;
};

/** What a navigator's header takes over from a text style. */
export const extractNavigationHeaderTitleStyles = ({
  fontFamily,
  fontSize,
  fontWeight,
  color,
}: TextStyle): HeaderTitleStyle => ({
  ...(fontFamily !== undefined && { fontFamily }),
  ...(fontSize !== undefined && { fontSize }),
  ...(fontWeight !== undefined && { fontWeight }),
  ...(color !== undefined && { color: String(color) }),
});

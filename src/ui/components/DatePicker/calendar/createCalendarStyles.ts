/*
 * Builds the calendar's styles once for each theme, when the module loads. One function makes both
 * sets from three colours, so they have the same keys and components can take either. Beside the
 * style sheet, the plain colours are passed along for texts, icons and buttons that need a colour
 * and not a style.
 */
import { StyleSheet } from "react-native";
import { Primitives, Tokens } from "@/ui/design-system/tokens";
import { FontFamily } from "@/ui/design-system/typography";

const { neutral, functional0 } = Primitives.color;
const { spacing } = Tokens;

/**
 * Each cell leaves 2 above and below the 40 high day. Six such rows give the fixed grid height of
 * 264.
 */
const ROW_HEIGHT = 44;

/**
 * `chosenText` is the surface colour because the chosen day is filled with the text colour. Each
 * day has a transparent border, so marking today only colours it and doesn't change the layout.
 */
const createStyles = (surface: string, text: string, faintText: string) => ({
  text,
  faintText,
  chosenText: surface,
  ...StyleSheet.create({
    card: {
      margin: "auto",
      width: "100%",
      maxWidth: 360,
      padding: spacing.gapL,
      gap: spacing.gapM,
      borderRadius: spacing.radiusL,
      backgroundColor: surface,
    },
    row: { flexDirection: "row", alignItems: "center" },
    months: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
    monthAndYear: { flexDirection: "row", gap: spacing.gapXs },
    choice: {
      height: 40,
      paddingHorizontal: spacing.gapXs,
      borderWidth: 0,
      borderRadius: spacing.radiusXs,
      backgroundColor: surface,
      color: text,
      fontFamily: FontFamily.Bold,
      fontSize: 16,
      cursor: "pointer",
    },
    // As high as the longest month, so that the arrows stay under the finger.
    weeks: { height: 6 * ROW_HEIGHT },
    cell: { flex: 1, height: ROW_HEIGHT, alignItems: "center", justifyContent: "center" },
    day: {
      width: 40,
      height: 40,
      alignItems: "center",
      justifyContent: "center",
      borderRadius: 20,
      borderWidth: 1,
      borderColor: "transparent",
    },
    today: { borderColor: text },
    chosenDay: { backgroundColor: text },
  }),
});

export const lightStyles = createStyles(neutral.white, neutral.black, neutral.grey4);
export const darkStyles = createStyles(functional0[900], neutral.white, functional0[400]);

export type CalendarStyles = typeof lightStyles;

/*
 * Draws the top row of a card, with the logo on the left and the passenger's name on the right.
 */
import { StyleSheet, View, type ViewProps } from "react-native";
import { arrayToNameCase } from "@/common/names";
import { useTheme } from "@/ui/design-system/theme";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import FullLogo from "@/ui/illustrations/FullLogo";
import type { BoardingPassStorePassenger } from "../BoardingPassStorePassenger";
import { CardText } from "./CardText";

type BoardingPassHeaderProps = Pick<BoardingPassStorePassenger, "firstName" | "lastName"> &
  Pick<ViewProps, "onLayout">;

/**
 * The logo keeps this size however long the name is, since its style forbids shrinking. The name
 * gives way instead and wraps, which its `minWidth` of 0 allows.
 */
const LOGO = { width: 100, height: 20 };

const { gapL, gapXxl } = Tokens.spacing;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: gapL,
    paddingHorizontal: gapXxl,
    paddingVertical: gapL,
  },
  logo: { flexShrink: 0 },
  // A second line grows into the space around, so that the cards of a stack stay close together.
  name: { flexShrink: 1, minWidth: 0, textAlign: "right", marginVertical: -10 },
});

/** What shows of a card that others lie on. */
export const BoardingPassHeader = ({ firstName, lastName, onLayout }: BoardingPassHeaderProps) => {
  const { canvas } = useTheme().theme.colors;

  // `onLayout` sits on the row, so the height it reports includes the vertical padding but not a
  // name's overflow into its negative margins.
  return (
    <View onLayout={onLayout} style={styles.row}>
      <FullLogo {...LOGO} fill={canvas.primary} style={styles.logo} />
      <CardText accessibilityRole="header" {...textLooks.strongDetail} style={styles.name}>
        {arrayToNameCase([firstName, lastName])}
      </CardText>
    </View>
  );
};

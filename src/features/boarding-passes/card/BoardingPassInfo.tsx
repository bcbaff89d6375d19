/*
 * Lays out boarding time, flight number, class, lounge and overhead bin as a wrapping grid of
 * labelled cells.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Tokens } from "@/ui/design-system/tokens";
import { BoardingInfoItem } from "./BoardingInfoItem";

type Value = string | null | undefined;

interface BoardingPassInfoProps {
  boarding: Value;
  flight: Value;
  compartment: Value;
  lounge: Value;
  overheadBin: Value;
}

const { gapL } = Tokens.spacing;

/**
 * Three cells of at least 28 % take 84 % of the width, which leaves 16 % for the two gaps; a
 * fourth would exceed 100 % and wraps.
 */
const styles = StyleSheet.create({
  cells: { flexDirection: "row", flexWrap: "wrap", gap: gapL },
  // Three to a row, or two where their words need more.
  cell: { flexGrow: 1, flexShrink: 1, minWidth: "28%" },
});

export const BoardingPassInfo = ({
  boarding,
  flight,
  compartment,
  lounge,
  overheadBin,
}: BoardingPassInfoProps) => {
  const { t } = useTranslation();

  // The last cell is empty on purpose. Cells grow to fill their row, so with five of them the last
  // row would stretch out of line; six fill rows of three or of two evenly.
  return (
    <View style={styles.cells}>
      <BoardingInfoItem label={t("general:boarding_time")} value={boarding} style={styles.cell} />
      <BoardingInfoItem label={t("general:flight_number")} value={flight} style={styles.cell} />
      <BoardingInfoItem
        label={t("general:airline_class")}
        value={compartment}
        style={styles.cell}
      />
      <BoardingInfoItem label={t("general:lounge")} value={lounge} style={styles.cell} />
      <BoardingInfoItem label={t("general:overhead_bin")} value={overheadBin} style={styles.cell} />
      <BoardingInfoItem style={styles.cell} />
    </View>
  );
};

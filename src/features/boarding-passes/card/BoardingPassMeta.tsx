/*
 * Draws terminal, gate, boarding group and seat in one row, spread over the full width; a missing
 * value shows the "not available" text of its cell.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Tokens } from "@/ui/design-system/tokens";
import { BoardingInfoItem } from "./BoardingInfoItem";

type Value = string | null | undefined;

interface BoardingPassMetaProps {
  terminal: Value;
  gate: Value;
  group: Value;
  seat: Value;
}

/**
 * Views do not shrink by default in React Native, so only the terminal, whose text may be long,
 * gives up width and wraps when the row is too narrow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-between", gap: Tokens.spacing.gapS },
  // The others are short codes, of which none may break.
  terminal: { flexShrink: 1 },
});

/** What leads to the seat. */
export const BoardingPassMeta = ({ terminal, gate, group, seat }: BoardingPassMetaProps) => {
  const { t } = useTranslation();

  return (
    <View style={styles.row}>
      <BoardingInfoItem label={t("general:terminal")} value={terminal} style={styles.terminal} />
      <BoardingInfoItem label={t("general:gate_number")} value={gate} />
      <BoardingInfoItem label={t("general:boarding_zone")} value={group} />
      <BoardingInfoItem label={t("general:seat")} value={seat} />
    </View>
  );
};

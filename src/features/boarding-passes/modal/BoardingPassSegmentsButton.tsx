/*
 * Draws the pressable row that names the flight of the shown cards and hands presses to `onPress`.
 * The grouped passes decide whether the row appears at all and whether it needs flight number and
 * day besides the airports.
 */
import { StyleSheet } from "react-native";
import { Icon } from "@/ui/components/Icon";
import { Touchable } from "@/ui/components/Touchable";
import { ACTIVE_OPACITY } from "@/ui/design-system/pressable";
import { tID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import type { PassData } from "../BoardingPassStorePassenger";
import { type BoardingPassesBySegment, hasTwin } from "../selection/groupBoardingPassesBySegment";
import { BoardingPassSegmentItem } from "./BoardingPassSegmentItem";

interface BoardingPassSegmentsButtonProps {
  boardingPassesBySegment: BoardingPassesBySegment;
  /**
   * Stands for its whole flight, as the passes of one group share flight number and day.
   */
  firstBoardingPass: PassData | undefined;
  onPress: () => void;
}

const createStyles = ({ colors: { border }, spacing }: StyleContext) =>
  StyleSheet.create({
    row: {
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "space-between",
      gap: spacing.gapM,
      paddingHorizontal: spacing.gapL,
      paddingVertical: spacing.gapS,
      borderBottomWidth: 1,
      borderBottomColor: border.neutral,
    },
    pressed: { opacity: ACTIVE_OPACITY },
  });

/** Shows the flight of the cards, and leads to the others. */
export const BoardingPassSegmentsButton = ({
  boardingPassesBySegment,
  firstBoardingPass,
  onPress,
}: BoardingPassSegmentsButtonProps) => {
  const styles = useThemeAwareObject(createStyles);
  // A single flight leaves nothing to choose. The hook above has to stay before this return,
  // because React needs the same hooks in each render.
  if (boardingPassesBySegment.size <= 1 || !firstBoardingPass) return null;

  // `hasTwin` counts the shown flight too: two flights between the same airports give 2 > 1, a
  // lone one 1 > 1.
  return (
    <Touchable
      accessibilityRole="button"
      testID={tID("boarding_pass_segments_button")}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <BoardingPassSegmentItem
        pass={firstBoardingPass}
        hasTwin={hasTwin(boardingPassesBySegment, firstBoardingPass)}
      />
      <Icon name="ChevronDownOutline" size={20} />
    </Touchable>
  );
};

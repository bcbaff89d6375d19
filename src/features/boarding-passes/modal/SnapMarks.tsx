import { StyleSheet, View, type ViewStyle } from "react-native";
import { isBrowser } from "@/services/platform/platform";
import { BOARDING_PASS_PADDING } from "./deckLayout";

interface SnapMarksProps {
  count: number;
  interval: number;
}

const styles = StyleSheet.create({
  mark: { position: "absolute", width: 1, height: 1, scrollSnapAlign: "start" } as ViewStyle,
});

/** For the list around the marks. */
export const browserSnapping = (
  isBrowser
    ? { scrollSnapType: "x mandatory", scrollPaddingInline: BOARDING_PASS_PADDING }
    : undefined
) as ViewStyle | undefined;

/** Where browsers let the pages come to rest: they know no interval, and the cards are on the move. */
export const SnapMarks = ({ count, interval }: SnapMarksProps) =>
  isBrowser &&
  Array.from({ length: count }, (_, page) => (
    <View
      // biome-ignore lint/suspicious/noArrayIndexKey: a mark is its place
      key={page}
      style={[styles.mark, { left: BOARDING_PASS_PADDING + page * interval }]}
    />
  ));

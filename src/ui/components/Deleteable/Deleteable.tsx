/*
 * Puts a row into a swipeable whose right-hand action is a bin. Dragging uncovers it, and so does
 * focusing it, since focus opens the row and blur closes it again. A press on the bin runs the
 * collapse, which calls `onDelete` at its end, or calls `onDelete` at once if the animation is
 * disabled. Whether the row is open is shared with `DragGuard` through a ref.
 */
import { type PropsWithChildren, useRef } from "react";
import { StyleSheet } from "react-native";
import Swipeable, {
  type SwipeableMethods,
  type SwipeableProps,
} from "react-native-gesture-handler/ReanimatedSwipeable";
import Animated from "react-native-reanimated";
import { Bin } from "./Bin";
import { DragGuard } from "./DragGuard";
import { useCollapse } from "./useCollapse";

interface DeleteableProps {
  /** Called once the row has collapsed. */
  onDelete: () => void;
  /** For screen readers, which come to the bin before the row. */
  rowName?: string;
  disableAnimation?: boolean;
  /**
   * Spread first, so the settings made here win over them; the two handlers for opening and
   * closing are still called.
   */
  swipeableProps?: Omit<SwipeableProps, "children" | "ref">;
  testID?: string;
}

const styles = StyleSheet.create({ unclipped: { overflow: "visible" } });

/** Lets a row be deleted: dragged to the left, or reached with the keyboard, it uncovers a bin. */
export const Deleteable = ({
  children,
  onDelete,
  rowName,
  disableAnimation = false,
  swipeableProps,
  testID,
}: PropsWithChildren<DeleteableProps>) => {
  const row = useRef<SwipeableMethods>(null);
  // A ref, not state: `DragGuard` gets the same object and can read the current value during a
  // touch, without a new drawing.
  const isOpen = useRef(false);
  const { collapse, style } = useCollapse(onDelete);

  return (
    <Animated.View style={[styles.unclipped, style]}>
      <Swipeable
        {...swipeableProps}
        ref={row}
        onSwipeableWillOpen={(direction) => {
          // Set as the opening starts, so a touch during the movement already counts as one on an
          // open row.
          isOpen.current = true;
          swipeableProps?.onSwipeableWillOpen?.(direction);
        }}
        onSwipeableWillClose={(direction) => {
          isOpen.current = false;
          swipeableProps?.onSwipeableWillClose?.(direction);
        }}
        containerStyle={styles.unclipped}
        renderRightActions={(_progress, translation) => (
          <Bin
            translation={translation}
            rowName={rowName}
            onPress={disableAnimation ? onDelete : collapse}
            onFocus={() => row.current?.openRight()}
            onBlur={() => row.current?.close()}
            testID={testID && `${testID}-pressable`}
          />
        )}
        testID={testID && `${testID}-swipeable`}
      >
        <DragGuard isOpen={isOpen}>{children}</DragGuard>
      </Swipeable>
    </Animated.View>
  );
};

/*
 * Puts two faces back to back in one card and turns between them by tap or by tab. Both ways call
 * flip from useFlip, which sets the selected index at once and lets the shared angle follow as a
 * spring. The index decides which face is shown to touch and to screen readers, and the angle is
 * what the eye sees. While refreshing, a veil covers the card and neither way turns it.
 */
import { isValidElement, type ReactElement } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { createSurfaceShadow } from "../createSurfaceShadow";
import { PressableSurface } from "../PressableSurface";
import { TabControl } from "../TabControl";
import { Face } from "./Face";
import { RefreshingVeil } from "./RefreshingVeil";
import { useFlip } from "./useFlip";

interface FlipCardWithSegmentProps {
  front: ReactElement;
  /** Needed with two tabs. */
  back?: ReactElement;
  /** The labels of the tabs; without them there are none. */
  segmentValues?: string[];
  segmentTestIDs?: string[];
  /**
   * Read when the card mounts; a later change doesn't turn it. 1 starts on the back and other
   * values on the front.
   */
  preselectedIndex?: number;
  /** Freezes the card and its tabs. */
  disabled?: boolean;
  /** Leaves the turning to the tabs. */
  disabledFlip?: boolean;
  refreshing?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Goes to both faces, whereas style goes to the card around them.
   */
  panelStyle?: StyleProp<ViewStyle>;
}

const createStyles = ({ colors: { background }, spacing }: StyleContext) =>
  StyleSheet.create({
    card: {
      borderRadius: spacing.gapS,
      backgroundColor: background.primary,
      ...createSurfaceShadow({
        color: background.inversePrimary,
        opacity: 0.16,
        offset: 4,
        radius: 4,
      }),
    },
    tabs: {
      borderTopLeftRadius: spacing.gapS,
      borderTopRightRadius: spacing.gapS,
      overflow: "hidden",
    },
  });

/**
 * Runs on each render and throws, so a wrong use surfaces before anything is drawn. A back is
 * asked for from two labels on; one label or none may do without.
 */
const assertFacesAreSound = ({ front, back, segmentValues }: FlipCardWithSegmentProps) => {
  if (!isValidElement(front)) {
    throw new Error("FlipCardWithSegment: the property `front` must be a valid element");
  }
  if (segmentValues && segmentValues.length > 1 && !back) {
    throw new Error("If providing segmentValues, you must provide a back prop as well");
  }
};

/** A card with two faces, which turns when it is tapped or when the other tab is chosen. */
export const FlipCardWithSegment = (props: FlipCardWithSegmentProps) => {
  assertFacesAreSound(props);

  const { front, back, segmentValues, segmentTestIDs, preselectedIndex } = props;
  const { disabled = false, disabledFlip, refreshing = false, style, panelStyle } = props;
  const styles = useThemeAwareObject(createStyles);
  // Without a back the start is forced to the front. A preselected 1 would otherwise hide the
  // front, with no other face to take its place.
  const { selectedIndex, isFlipping, angle, flip } = useFlip(back ? preselectedIndex : 0);
  const isFrontShown = selectedIndex === 0;
  // A card without labels still turns by tap, since undefined is not 1, but a single label stops
  // it even if there is a back.
  const flipsByTap =
    Boolean(back) && segmentValues?.length !== 1 && !disabled && !disabledFlip && !refreshing;

  // The tabs are locked during a turn, but the tap is not: at 60 degrees a tap keeps the card
  // going to the back, at 120 it sends it to the front again. onPress is wrapped because flip
  // takes an index as its first argument, and the press event would otherwise be taken for one.
  return (
    <View style={[styles.card, style]}>
      {segmentValues && (
        <TabControl
          values={segmentValues}
          selectedIndex={selectedIndex}
          onChange={flip}
          disabled={disabled || isFlipping || refreshing}
          tabTestIDs={segmentTestIDs}
          style={styles.tabs}
        />
      )}
      <PressableSurface
        hasAction={flipsByTap}
        onPress={() => flip()}
        accessible={false}
        // The tabs turn the card for the keyboard.
        tabIndex={segmentValues && flipsByTap ? -1 : undefined}
      >
        <Face angle={angle} isShown={isFrontShown} style={panelStyle}>
          {front}
        </Face>
        {back && (
          <Face angle={angle} turn={180} isShown={!isFrontShown} style={panelStyle}>
            {back}
          </Face>
        )}
      </PressableSurface>
      {refreshing && <RefreshingVeil />}
    </View>
  );
};

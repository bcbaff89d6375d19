/*
 * Gives the browser a pull to refresh by wrapping the scroll view in a frame and listening there
 * for pulls. The pulled distance moves the disc; a release far enough down calls `onRefresh`. From
 * then on `refreshing` decides: while it is true, the listeners are gone and the disc rests at the
 * full distance.
 */
import { useEffect, useRef, useState } from "react";
import { ActivityIndicator, type HostInstance, StyleSheet, View } from "react-native";
import { useNewestRef } from "@/common/hooks/useNewestRef";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { createSurfaceShadow } from "../createSurfaceShadow";
import { makePullable, PULL_DISTANCE } from "./makePullable";
import type * as phone from "./PullToRefresh";

/**
 * The disc starts this far above the frame, which clips it. At a distance of 64 its upper edge is
 * 24 below the frame's.
 */
const DISC_SIZE = 40;

const createStyles = ({ colors: { background, content } }: StyleContext) => ({
  color: content.primary,
  styles: StyleSheet.create({
    frame: { flex: 1, overflow: "hidden" },
    disc: {
      position: "absolute",
      top: -DISC_SIZE,
      alignSelf: "center",
      width: DISC_SIZE,
      height: DISC_SIZE,
      borderRadius: DISC_SIZE / 2,
      alignItems: "center",
      justifyContent: "center",
      backgroundColor: background.primary,
      pointerEvents: "none",
      ...createSurfaceShadow({
        color: background.inversePrimary,
        opacity: 0.24,
        offset: 2,
        radius: 6,
      }),
    },
  }),
});

/** A disc that comes down with the finger, and stays until the refresh has ended. */
export const PullToRefresh: typeof phone.PullToRefresh = ({
  refreshing,
  onRefresh,
  enabled = true,
  children,
}) => {
  const { styles, color } = useThemeAwareObject(createStyles);
  const frame = useRef<HostInstance>(null);
  const [distance, setDistance] = useState(0);
  // Read at the release, so a new `onRefresh` needn't restart the effect, which would break off a
  // pull under way.
  const newestOnRefresh = useNewestRef(onRefresh);
  const isPullable = enabled && !refreshing;

  useEffect(() => {
    if (!isPullable || !frame.current) return;
    const stop = makePullable(frame.current as unknown as HTMLElement, {
      onPull: setDistance,
      onRelease: (pulled) => {
        setDistance(0);
        // A finger that moved 136 down gives (136 - 8) * 0.5 = 64 and refreshes; 100 gives 46 and
        // doesn't. A cancelled pull arrives as 0.
        if (pulled >= PULL_DISTANCE) newestOnRefresh.current();
      },
    });
    // Stopping reports no release, so a disc halfway down has to be put back here.
    return () => {
      stop();
      setDistance(0);
    };
  }, [isPullable, newestOnRefresh]);

  // A refresh that began without a pull shows the disc too. The rotation uses `distance`, which is
  // 0 by then.
  const shownDistance = refreshing ? PULL_DISTANCE : distance;
  // `children` must remain the frame's first element: `makePullable` reads the scroll position
  // from it.
  return (
    <View ref={frame} style={styles.frame}>
      {children}
      {shownDistance > 0 && (
        <View
          style={[
            styles.disc,
            {
              opacity: Math.min(1, shownDistance / PULL_DISTANCE),
              transform: [{ translateY: shownDistance }, { rotate: `${distance * 3}deg` }],
            },
          ]}
        >
          <ActivityIndicator animating={refreshing} hidesWhenStopped={false} color={color} />
        </View>
      )}
    </View>
  );
};

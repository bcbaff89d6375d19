import { useState } from "react";
import { ReduceMotion, useSharedValue, withSpring } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

const FRONT = { index: 0, angle: 0 };
const BACK = { index: 1, angle: 180 };

const spring = {
  stiffness: 114.36,
  damping: 31,
  mass: 1,
  // The end of so slow a spring can't be seen, but would keep the tabs disabled.
  energyThreshold: 0.001,
  reduceMotion: ReduceMotion.Never,
};

/** The face that a card shows and the angle, in degrees, by which it is turned. */
export const useFlip = (preselectedIndex: number | undefined) => {
  const start = preselectedIndex === BACK.index ? BACK : FRONT;
  const [selectedIndex, setSelectedIndex] = useState(start.index);
  const [isFlipping, setIsFlipping] = useState(false);
  const angle = useSharedValue(start.angle);

  /** A card on its way turns back only once it has passed the middle. */
  const flip = (index?: number) => {
    const target = angle.value >= 90 ? FRONT : BACK;
    setSelectedIndex(index ?? target.index);
    setIsFlipping(true);
    angle.value = withSpring(target.angle, spring, (isFinished) => {
      "worklet";
      if (isFinished) scheduleOnRN(setIsFlipping, false);
    });
  };

  return { selectedIndex, isFlipping, angle, flip };
};

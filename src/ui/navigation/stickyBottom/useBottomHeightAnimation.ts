import { useEffect, useRef, useState } from "react";
import { Animated, Easing } from "react-native";
import { isIOS } from "@/services/platform/platform";
import type { BottomAnimationType } from "./StickyBottomNavigationOptions";

const createAnimation = (value: Animated.Value, height: number) => {
  if (isIOS) {
    return Animated.spring(value, {
      toValue: height,
      stiffness: 1000,
      damping: 500,
      mass: 3,
      overshootClamping: true,
      restDisplacementThreshold: 10,
      restSpeedThreshold: 10,
      useNativeDriver: false,
    });
  }
  const timing =
    height > 0
      ? { duration: 350, easing: Easing.out(Easing.poly(5)) }
      : { duration: 150, easing: Easing.linear };
  return Animated.timing(value, { toValue: height, ...timing, useNativeDriver: false });
};

/** Moves to the given height, and tells when it has come to rest at 0. */
export const useBottomHeightAnimation = (height: number, animationType: BottomAnimationType) => {
  const value = useRef(new Animated.Value(0)).current;
  const [isClosed, setIsClosed] = useState(true);

  useEffect(() => {
    if (height > 0) setIsClosed(false);
    if (animationType === "none") {
      value.setValue(height);
      setIsClosed(height === 0);
      return;
    }
    const animation = createAnimation(value, height);
    animation.start(({ finished }) => finished && setIsClosed(height === 0));
    return () => animation.stop();
  }, [value, height, animationType]);

  return { animatedHeight: value, isClosed };
};

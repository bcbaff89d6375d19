import { createContext, useContext } from "react";
import type { SharedValue } from "react-native-reanimated";

interface SkeletonBoneAnimation {
  /** Where the band of light is, in widths of a bone: beyond -1 and 1 it is out of sight. */
  progress: SharedValue<number>;
}

export const SkeletonBoneAnimationContext = createContext<SkeletonBoneAnimation | undefined>(
  undefined,
);

export const useSkeletonBoneAnimation = () => {
  const animation = useContext(SkeletonBoneAnimationContext);
  if (!animation) {
    throw new Error(
      "useSkeletonBoneAnimation must be used within an SkeletonBoneAnimationProvider",
    );
  }
  return animation;
};

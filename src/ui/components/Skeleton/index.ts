export { SkeletonBone } from "./SkeletonBone";
export { useSkeletonBoneAnimation } from "./SkeletonBoneAnimationContext";
export { SkeletonBoneAnimationProvider } from "./SkeletonBoneAnimationProvider";

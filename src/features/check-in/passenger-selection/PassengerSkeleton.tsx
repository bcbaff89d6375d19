/*
 * Draws `count` placeholder rows in the container named for passenger items, each with a wide bone
 * and a narrow one, all under a single animation provider.
 */
import { StyleSheet } from "react-native";
import { SkeletonBone, SkeletonBoneAnimationProvider } from "@/ui/components/Skeleton";
import { PassengerItemContainer } from "./PassengerItemContainer";

const styles = StyleSheet.create({
  name: { width: "60%", height: 35 },
  switch: { width: "15%", height: 35 },
});

/**
 * A count of 0 leaves the provider empty, as `Array.from` then makes no rows.
 */
export const PassengerSkeleton = ({ count }: { count: number }) => (
  <SkeletonBoneAnimationProvider duration={500}>
    {Array.from({ length: count }, (_, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the rows have nothing but their place
      <PassengerItemContainer key={place}>
        <SkeletonBone type="small" style={styles.name} />
        <SkeletonBone type="small" style={styles.switch} />
      </PassengerItemContainer>
    ))}
  </SkeletonBoneAnimationProvider>
);

/*
 * Draws a bordered card with one bone for the title and one for the content. It is memoised, so a
 * parent that renders again with the same props doesn't render it anew.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { SkeletonBone } from "@/ui/components/Skeleton";
import { ElementID, generateTestID } from "@/ui/design-system/testIdentifiers";
import { Primitives, Tokens } from "@/ui/design-system/tokens";

interface PaxInfoCardSkeletonProps {
  testIDContext: string;
  testID?: string;
  index: number;
}

const { gapL, gapM, gapXxl, radiusL } = Tokens.spacing;

const styles = StyleSheet.create({
  card: {
    marginBottom: gapL,
    padding: gapL,
    borderWidth: 1,
    borderColor: Primitives.color.neutral.grey1,
    borderRadius: radiusL,
  },
  title: { width: "50%", height: 24, marginBottom: gapM, borderRadius: gapXxl },
  content: { width: "100%", height: 37, marginTop: gapM },
});

/** Stands for a passenger's card while the passengers load. */
export const PaxInfoCardSkeleton = memo(
  ({ testIDContext, testID, index }: PaxInfoCardSkeletonProps) => {
    const { listItem, skeleton, description, text, bone } = ElementID;
    // A given `testID` wins: "card" with index 2 becomes "card_2". An absent or empty one makes
    // way for an id built from the context. Both bones build their own ids on the result.
    const id = testID
      ? `${testID}_${index}`
      : generateTestID([testIDContext, listItem, skeleton, index]);

    return (
      <View style={styles.card} testID={id}>
        <SkeletonBone style={styles.title} testID={generateTestID([id, description, bone])} />
        <SkeletonBone style={styles.content} testID={generateTestID([id, text, bone])} />
      </View>
    );
  },
);
// The arrow function inside `memo` has no name of its own, so developer tools take it from here.
PaxInfoCardSkeleton.displayName = "PaxInfoCardSkeleton";

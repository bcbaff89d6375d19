/*
 * Draws grey bones in the layout of an airport row: an icon, two lines of text and a code. The
 * list repeats it while airports load, and each copy builds its test ids from its index.
 */
import { StyleSheet, View } from "react-native";
import { getPartTestID } from "@/ui/components/getPartTestID";
import { SkeletonBone } from "@/ui/components/Skeleton";
import { ElementID, generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";

interface SearchResultItemSkeletonProps {
  testIDContext?: string;
  testID?: string;
  index: number;
}

const { gapL, gapM, gapS, gapXxs } = Tokens.spacing;

/**
 * Fixed heights stand in for the text, which has no size of its own before it is loaded. The texts
 * take what the icon and code leave free.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: gapM, paddingHorizontal: gapL },
  icon: { width: 20, height: 20 },
  texts: { flex: 1, paddingVertical: gapS, gap: gapXxs },
  title: { height: 24 },
  subline: { width: "83%", height: 12 },
  code: { width: 40, height: 20 },
});

/** Stands for an airport that is still loading. */
export const SearchResultItemSkeleton = ({
  testIDContext,
  ...place
}: SearchResultItemSkeletonProps) => {
  // The list's own context is extended by the list item, so the ids of placeholders are grouped
  // with those of rows.
  const context = generateTestID([testIDContext, ElementID.listItem]);
  // Without a part this names the whole row.
  const getTestID = (part?: string) =>
    getPartTestID(ElementID.skeleton, { ...place, testIDContext: context }, part);
  // Adds the bone suffix to the part, which sets a bone's id apart from that of the row.
  const getBoneID = (part: string) => getTestID(`${part}_${ElementID.bone}`);

  return (
    <View style={styles.row} testID={getTestID()}>
      <SkeletonBone style={styles.icon} testID={getBoneID(ElementID.leftIcon)} />
      <View style={styles.texts}>
        <SkeletonBone style={styles.title} testID={getBoneID(ElementID.mainText)} />
        <SkeletonBone style={styles.subline} type="small" testID={getBoneID(ElementID.subline)} />
      </View>
      <SkeletonBone style={styles.code} testID={getBoneID(ElementID.rightText)} />
    </View>
  );
};

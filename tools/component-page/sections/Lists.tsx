/*
 * Shows lists fed with made-up airport rows: a long one in a window of its own, a short one that
 * leaves scrolling to the page, an empty one and one with sections. One hook builds both the long
 * and the short data, and the sections are slices of the short data. A button switches the long
 * list between its rows and skeleton rows.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Button } from "@/ui/components/Button";
import type { ItemProps } from "@/ui/components/Item";
import { List, ListWithSections } from "@/ui/components/List";
import { SkeletonBone, SkeletonBoneAnimationProvider } from "@/ui/components/Skeleton";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { Screen } from "../Screen";
import { Specimen } from "../Specimen";

const { spacing } = Tokens;

/**
 * The negative margins offset a surrounding padding of gapL on both sides, so that rows can reach
 * the edges.
 */
const styles = StyleSheet.create({
  window: { height: 320, marginHorizontal: -spacing.gapL },
  edgeToEdge: { marginHorizontal: -spacing.gapL },
  skeleton: {
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.gapM,
    padding: spacing.gapL,
  },
  skeletonTexts: { flex: 1, gap: spacing.gapXs },
});

const codes = ["ZRH", "PMI", "FRA", "VIE", "CUN"];
const press = () => {};

/**
 * Calls useTranslation, so it has to follow the rules of hooks. The array is new on every render,
 * with no memo to keep its identity.
 */
const useAirports = (count: number): ItemProps[] => {
  const { t } = useTranslation();
  // The modulo repeats the five codes for as long as needed: index 7 gives 7 % 5 = 2, thus FRA.
  return Array.from({ length: count }, (_, index) => ({
    label: t(`translationBundle:airportCities:${codes[index % codes.length]}`),
    description: t("general:read_more"),
    leftIconName: "Plane",
    rightLabel: codes[index % codes.length],
    size: "small",
    testIDContext: "airports_widget",
    onPress: press,
  }));
};

const SkeletonRow = () => (
  <View style={styles.skeleton}>
    <SkeletonBone style={{ width: 20, height: 20 }} />
    <View style={styles.skeletonTexts}>
      <SkeletonBone style={{ height: 24 }} />
      <SkeletonBone type="small" style={{ height: 12, width: "83%" }} />
    </View>
    <SkeletonBone style={{ width: 40, height: 20 }} />
  </View>
);

/**
 * The 2000 rows scroll inside a screen with a fixed height of 320. That bound matters: a list as
 * tall as its content would have every row in view and could not leave out the distant ones.
 */
const LongList = () => {
  const data = useAirports(2000);
  const [showSkeleton, setShowSkeleton] = useState(false);

  return (
    <>
      <Button size="small" label="skeleton" onPress={() => setShowSkeleton(!showSkeleton)} />
      <View style={styles.window}>
        <Screen height={320}>
          <SkeletonBoneAnimationProvider>
            <List
              testID="long-list"
              data={data}
              skeleton={{
                showSkeleton,
                skeletonItemCount: 4,
                renderSkeletonItem: () => <SkeletonRow />,
              }}
            />
          </SkeletonBoneAnimationProvider>
        </Screen>
      </View>
    </>
  );
};

export const Lists = () => {
  const { t } = useTranslation();
  // Three rows, which the sections split into slice(0, 2), ZRH and PMI, and slice(2), FRA.
  const short = useAirports(3);

  return (
    <>
      <Specimen state="2000 rows, drawn as they come near">
        <LongList />
      </Specimen>
      <Specimen state="as part of a scrolling page">
        <View style={styles.edgeToEdge}>
          <List testID="short-list" data={short} scrollEnabled={false} />
        </View>
      </Specimen>
      <Specimen state="empty">
        <List data={[]} ListEmptyComponent={<Text>{t("general:done")}</Text>} />
      </Specimen>
      <Specimen state="with sections">
        <ListWithSections
          scrollEnabled={false}
          sections={[
            { title: t("routes:more"), data: short.slice(0, 2) },
            { title: t("general:done"), data: short.slice(2) },
          ]}
        />
      </Specimen>
    </>
  );
};

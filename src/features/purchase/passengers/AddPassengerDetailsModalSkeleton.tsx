/*
 * Draws grey bones in the rough layout of the passenger form: a centred icon and type label, two
 * lines of heading, then a label and an input for each field. One animation provider wraps all the
 * bones. The test ids are built from the `testID` that the caller passes.
 */
import { type DimensionValue, StyleSheet, View } from "react-native";
import { SkeletonBone, SkeletonBoneAnimationProvider } from "@/ui/components/Skeleton";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";

const { gapS, gapL, gapXl, radiusS } = Tokens.spacing;

const styles = StyleSheet.create({
  container: { gap: gapXl, padding: gapL },
  header: { gap: gapS },
  centred: { alignSelf: "center" },
  form: { gap: gapL },
  field: { gap: gapS },
});

/**
 * Each name serves as React key and as stem of two test ids, such as `gender_label` and
 * `gender_input`, so it must stay unique. The academic title is left out because only adults get
 * that field, and the passenger's type isn't known before the cart has loaded.
 */
const FIELDS = ["first_name", "last_name", "gender", "date_birth"];

/**
 * The width may be a number or a share of the parent: `createBoneStyle("60%", 14)` makes a label,
 * `createBoneStyle("100%", 48)` the input below it.
 */
const createBoneStyle = (width: DimensionValue, height: number) => ({
  width,
  height,
  borderRadius: radiusS,
});

/** Stands for the form while the cart loads. */
export const AddPassengerDetailsModalSkeleton = ({ testID }: { testID?: string }) => {
  const createTestID = (part: string) => generateTestID([testID, part]);

  return (
    <SkeletonBoneAnimationProvider>
      <View style={styles.container} testID={createTestID("container")}>
        <View style={styles.header} testID={createTestID("header")}>
          <SkeletonBone
            style={[createBoneStyle(60, 60), styles.centred]}
            testID={createTestID("passenger_icon")}
          />
          <SkeletonBone
            style={[createBoneStyle(120, 20), styles.centred]}
            testID={createTestID("passenger_type_label")}
          />
          <SkeletonBone style={createBoneStyle("80%", 28)} testID={createTestID("headline")} />
          <SkeletonBone style={createBoneStyle("90%", 16)} testID={createTestID("subline")} />
        </View>
        <View style={styles.form} testID={createTestID("form_container")}>
          {FIELDS.map((field) => (
            <View key={field} style={styles.field}>
              <SkeletonBone
                style={createBoneStyle("60%", 14)}
                testID={createTestID(`${field}_label`)}
              />
              <SkeletonBone
                style={createBoneStyle("100%", 48)}
                testID={createTestID(`${field}_input`)}
              />
            </View>
          ))}
        </View>
      </View>
    </SkeletonBoneAnimationProvider>
  );
};

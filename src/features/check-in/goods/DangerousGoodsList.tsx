/*
 * Renders the fixed sections of dangerous goods as headed lists of pictures with texts. The
 * section data supply keys and picture names; texts are translated here, and the same strings
 * serve for display and for the spoken labels. Positions and totals come from the arrays
 * themselves, so a changed list needs no change here.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { dangerousGoodsPictures } from "@/images/dangerousGoodsPictures";
import { DecorativePicture } from "@/ui/components/DecorativePicture";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";
import { dangerousGoodsSections } from "./dangerousGoodsSections";

const styles = StyleSheet.create({
  section: { gap: 16 },
  item: {
    flexDirection: "row",
    alignItems: "center",
    gap: Tokens.spacing.gapL,
    paddingVertical: 9,
  },
  picture: { width: 46, height: 46 },
  text: { flex: 1 },
});

/** Each item is read aloud as a whole, with its place in the list. */
export const DangerousGoodsList = () => {
  const { t } = useTranslation(["oci", "accessibility"]);
  // The prefix is added by hand, so that t stays free for the full keys of the accessibility
  // namespace.
  const translate = (key: string) => t(`dangerous_and_prohibited_goods.${key}`);

  // The sections are returned as a bare array, so the space between them is up to the parent's
  // layout.
  return dangerousGoodsSections.map(({ sectionHeader, dangerousGoods }, section) => {
    // Built from positions, not keys: the header of the first section gets the part
    // "section_0_header". Reordering the sections therefore changes the test IDs.
    const createTestID = (part: string) =>
      generateTestID(["dangerous_goods", `section_${section}_${part}`]);
    const title = translate(sectionHeader);
    const total = dangerousGoods.length;

    return (
      <View key={sectionHeader} style={styles.section}>
        <Text
          {...textLooks.heading}
          accessibilityRole="header"
          accessibilityLabel={t("accessibility:dangerous_goods.header", { text: title, total })}
          testID={createTestID("header")}
        >
          {title}
        </Text>
        <View>
          {dangerousGoods.map(({ icon, tKey }, index) => {
            const content = translate(tKey);
            // Spoken positions start at 1: index 3 in a section of ten is announced as item 4 of
            // 10.
            const values = { index: index + 1, total, content };
            // The accessible View makes one element of picture and text; without it the text would
            // be reached separately and heard apart from its position.
            return (
              <View
                key={tKey}
                accessible
                role="img"
                accessibilityLabel={t("accessibility:dangerous_goods.item", values)}
                style={styles.item}
                testID={createTestID(`item_${index}`)}
              >
                <DecorativePicture
                  source={dangerousGoodsPictures[icon]}
                  contentFit="contain"
                  style={styles.picture}
                  testID={createTestID(`item_${index}_image`)}
                />
                <Text
                  {...textLooks.body}
                  style={styles.text}
                  testID={createTestID(`item_${index}_text`)}
                >
                  {content}
                </Text>
              </View>
            );
          })}
        </View>
      </View>
    );
  });
};

import { Children, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { OPTIMIZELY_NAMESPACE } from "@/i18n/i18n";
import { Button } from "@/ui/components/Button";
import { Card } from "@/ui/components/Card";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Primitives, Tokens } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";

interface PaxInfoCardProps {
  /** The passenger's name. */
  title: string;
  /** What is known, shown when nothing is missing or nothing may be changed. */
  children?: ReactNode;
  isRequiredInfoComplete: boolean;
  readOnly: boolean;
  onEditPress: () => unknown;
  onAddPress: () => unknown;
  addButtonLabel?: string;
  /** The passenger's id. */
  id: string;
  testID?: string;
}

const { gapM, gapL, radiusL } = Tokens.spacing;

const styles = StyleSheet.create({
  card: {
    marginBottom: gapL,
    paddingHorizontal: gapL,
    borderWidth: 1,
    borderColor: Primitives.color.neutral.grey1,
    borderRadius: radiusL,
  },
  header: { flexDirection: "row", alignItems: "center" },
  headerGap: { marginBottom: gapM },
  title: { flex: 1 },
  addButton: { marginTop: gapM },
});

/** A step's card for one passenger: shows the data it needs, or offers to add them. */
export const PaxInfoCard = ({
  title,
  children,
  isRequiredInfoComplete,
  readOnly,
  onEditPress,
  onAddPress,
  addButtonLabel = "",
  id,
  testID = "oci_paxinfocard",
}: PaxInfoCardProps) => {
  const { t } = useTranslation([OPTIMIZELY_NAMESPACE, "general"]);
  const showsData = isRequiredInfoComplete || readOnly;
  const isHeaderAlone = showsData && Children.toArray(children).length === 0;

  return (
    <Card
      disableShadow={!isRequiredInfoComplete}
      importantForAccessibility="no"
      style={styles.card}
      testID={generateTestID([testID, id])}
    >
      <View style={[styles.header, !isHeaderAlone && styles.headerGap]}>
        <Text
          categoryIOS={TextCategoryIOS.Headline}
          categoryAndroid={TextCategoryAndroid.TitleMedium}
          accessibilityRole="header"
          style={styles.title}
        >
          {title}
        </Text>
        {isRequiredInfoComplete && !readOnly && (
          <Button
            type="ghost"
            size="xs"
            leftIcon="EditPenOutline"
            label={t([`${OPTIMIZELY_NAMESPACE}:buttons:edit`, "general:edit"])}
            onPress={onEditPress}
            testID={generateTestID([testID, id, "edit_button"])}
          />
        )}
      </View>
      {showsData ? (
        children
      ) : (
        <Button
          type="secondary"
          size="small"
          leftIcon="PlusCircleFilled"
          label={addButtonLabel}
          onPress={onAddPress}
          identityTag=""
          style={styles.addButton}
          testID={generateTestID([testID, id, "add_button"])}
        />
      )}
    </Card>
  );
};

import type { ImageSource } from "expo-image";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Button } from "@/ui/components/Button";
import { createSurfaceShadow } from "@/ui/components/createSurfaceShadow";
import { DecorativePicture } from "@/ui/components/DecorativePicture";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { PaxInfoCard } from "../../step-frame/PaxInfoCard";
import { PaxDocumentFooter } from "./PaxDocumentFooter";
import { type PaxDocumentEntry, PaxDocumentItem } from "./PaxDocumentItem";

/** What a card that looks like a passport's page says. */
export interface PaxDocumentData {
  /** The first name and the last name. */
  headerData: [PaxDocumentEntry, PaxDocumentEntry];
  contentData: PaxDocumentEntry[][];
}

interface PaxDocumentCardProps {
  paxDocumentData: PaxDocumentData;
  /** The passenger's id. */
  id: string;
  isRequiredInfoComplete: boolean;
  readOnly?: boolean;
  onEditPress?: () => unknown;
  onAddPress?: () => unknown;
  /** What the card says while there is nothing complete to show. */
  title?: string;
  addButtonLabel?: string;
  backgroundSource: ImageSource | number;
  footerLabel?: string;
  showFooterIcon: boolean;
  testID?: string;
}

const doNothing = () => {};

const createStyles = ({ colors: { background }, spacing }: StyleContext) => {
  const { gapL, gapM, radiusL } = spacing;
  return StyleSheet.create({
    card: {
      gap: gapM,
      marginBottom: gapL,
      padding: gapL,
      paddingBottom: gapM,
      borderRadius: radiusL,
      backgroundColor: background.primary,
    },
    shadow: createSurfaceShadow({
      color: background.inversePrimary,
      opacity: 0.16,
      offset: 4,
      radius: 4,
    }),
    background: { ...StyleSheet.absoluteFill, borderRadius: radiusL },
    row: { flexDirection: "row", alignItems: "flex-start", gap: gapL },
    half: { flex: 1, alignItems: "flex-end" },
  });
};

/** A passenger's travel document, drawn like a passport's page, or the offer to add one. */
export const PaxDocumentCard = ({
  paxDocumentData,
  id,
  isRequiredInfoComplete,
  readOnly = false,
  onEditPress = doNothing,
  onAddPress = doNothing,
  title = "",
  addButtonLabel,
  backgroundSource,
  footerLabel,
  showFooterIcon,
  testID = "oci_pax_document_card",
}: PaxDocumentCardProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);

  if (!isRequiredInfoComplete && !readOnly) {
    return (
      <PaxInfoCard
        title={title}
        id={id}
        isRequiredInfoComplete={false}
        readOnly={false}
        onEditPress={onEditPress}
        onAddPress={onAddPress}
        addButtonLabel={addButtonLabel}
      />
    );
  }

  const [firstName, lastName] = paxDocumentData.headerData;
  return (
    <View
      importantForAccessibility="no"
      style={[styles.card, isRequiredInfoComplete && styles.shadow]}
      testID={generateTestID([testID, id])}
    >
      {/* Stretched, so that the band at its lower edge stays as high as the footer on every screen. */}
      <DecorativePicture source={backgroundSource} contentFit="fill" style={styles.background} />
      <View style={styles.row}>
        <PaxDocumentItem {...firstName} />
        <View style={styles.half}>
          {!readOnly && (
            <Button
              type="ghost"
              size="xs"
              rightIcon="EditPenOutline"
              label={t("general:edit")}
              identityTag="edit"
              onPress={onEditPress}
              testID={generateTestID([testID, id, "edit_button"])}
            />
          )}
        </View>
      </View>
      <View style={styles.row}>
        <PaxDocumentItem {...lastName} />
        <View style={styles.half} />
      </View>
      {paxDocumentData.contentData.map((row) => (
        <View key={row[0]?.label} style={styles.row}>
          {row.map((entry) => (
            <PaxDocumentItem key={entry.label} {...entry} />
          ))}
        </View>
      ))}
      <PaxDocumentFooter label={footerLabel} showIcon={showFooterIcon} />
    </View>
  );
};

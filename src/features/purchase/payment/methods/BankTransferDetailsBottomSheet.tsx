/*
 * Shows a bottom sheet with a heading, one translated text and a button at its foot. The component
 * keeps no open state: whoever renders it holds the ref and presents the sheet through the handle,
 * and onDismiss is handed on to the sheet. The text travels as the single item of a list, so the
 * heading and the button can sit in the list's header and footer.
 */
import type { Ref } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import {
  type BottomSheetHandle,
  BottomSheetWithChildren,
  CustomBottomSheetFlatList,
} from "@/ui/components/BottomSheet";
import { DismissButton } from "@/ui/components/DismissButton";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";

interface BankTransferDetailsBottomSheetProps {
  /**
   * An ordinary prop that goes straight to the sheet, so the holder of the ref gets the sheet's
   * own handle.
   */
  ref: Ref<BottomSheetHandle>;
  onDismiss?: () => void;
}

const SHEET_ID = "bank_transfer_details_bottom_sheet";
const TEXTS = "translationBundle:paymentSelection:dialogBankTransfer";
const { gapL } = Tokens.spacing;

const styles = StyleSheet.create({
  text: { paddingTop: gapL, paddingHorizontal: gapL },
});

/** Explains how a bank transfer works. */
export const BankTransferDetailsBottomSheet = ({
  ref,
  onDismiss,
}: BankTransferDetailsBottomSheetProps) => {
  const { t } = useTranslation();

  // Of the two keys for the button's label, i18next takes the first that has a translation; the
  // general text is the fallback.
  return (
    <BottomSheetWithChildren ref={ref} onDismiss={onDismiss}>
      <CustomBottomSheetFlatList
        data={[t(`${TEXTS}:text`)]}
        ListHeaderComponent={
          <Text
            center
            role="heading"
            {...textLooks.title}
            testID={generateTestID([SHEET_ID, "title"])}
          >
            {t(`${TEXTS}:title`)}
          </Text>
        }
        renderItem={({ item }) => (
          <Text {...textLooks.body} style={styles.text} testID={generateTestID([SHEET_ID, "text"])}>
            {item}
          </Text>
        )}
        ListFooterComponent={
          <DismissButton
            label={t(["translationBundle:buttons:done", "general:done"])}
            testID={generateTestID([SHEET_ID, "done_button"])}
          />
        }
      />
    </BottomSheetWithChildren>
  );
};

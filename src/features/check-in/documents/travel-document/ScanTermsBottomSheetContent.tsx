/*
 * Fills a bottom sheet with the terms for scanning and two buttons, and reports the choice through
 * its two callbacks. It holds no state and neither opens the camera nor closes the sheet; that is
 * up to whoever passes the callbacks. The sheet is built on a list, but gets no rows: text and
 * buttons sit together in the footer.
 */
import { StyleSheet, View } from "react-native";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import { StackScreen } from "@/navigation/routeNames";
import { CustomBottomSheetFlatList } from "@/ui/components/BottomSheet";
import { Button } from "@/ui/components/Button";
import { Text } from "@/ui/components/Text";
import { getTestIDforComponent } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";

interface ScanTermsProps {
  /**
   * The result type unknown admits async handlers as well as plain ones; nothing here waits for
   * them or reads what they return.
   */
  onAcceptPress: () => unknown;
  onCancelPress: () => unknown;
}

const { gapL } = Tokens.spacing;

const styles = StyleSheet.create({ terms: { gap: gapL, padding: gapL } });

/**
 * The list is given a renderItem but no data, so this has nothing to draw.
 */
const drawNothing = () => null;
/**
 * Both test IDs are built with the name of the AddTravelDocumentEntry screen, as the sheet has no
 * route name of its own here. Tests that look for the buttons depend on that name.
 */
const createTestID = (testID: string) =>
  getTestIDforComponent({ type: "button", testID, screenName: StackScreen.AddTravelDocumentEntry });

const Terms = ({ onAcceptPress, onCancelPress }: ScanTermsProps) => {
  const { t } = useCmsTranslation();

  return (
    <View style={styles.terms}>
      <Text {...textLooks.body}>{t("passportScanTermsStep/description")}</Text>
      <Button
        type="primary"
        label={t("passportScanTermsStep/button/accept")}
        identityTag="passportScanTermsStep/button/accept"
        onPress={onAcceptPress}
        testID={createTestID("scanTermsAcceptButton")}
      />
      <Button
        type="secondary"
        label={t("passportScanTermsStep/button/cancel")}
        identityTag="passportScanTermsStep/button/cancel"
        onPress={onCancelPress}
        testID={createTestID("scanTermsCancelButton")}
      />
    </View>
  );
};

/** What passengers agree to before the camera opens. */
export const ScanTermsBottomSheetContent = (props: ScanTermsProps) => {
  const { t } = useCmsTranslation();

  return (
    <CustomBottomSheetFlatList
      header={t("passportScanStep/title")}
      renderItem={drawNothing}
      ListFooterComponent={<Terms {...props} />}
    />
  );
};

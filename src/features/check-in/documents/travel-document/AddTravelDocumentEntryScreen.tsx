/*
 * Lets the passenger choose between scanning a passport and typing it. The scan button only
 * presents the sheet with the terms; accepting them there runs openScanner, which settles the
 * camera permission before it navigates. The manual button goes straight to the form. Both ways
 * hand on the same delivery and passenger ids.
 */
import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import { StackScreen } from "@/navigation/routeNames";
import { type BottomSheetHandle, BottomSheetWithChildren } from "@/ui/components/BottomSheet";
import { Button } from "@/ui/components/Button";
import { KeyboardAwareScrollView } from "@/ui/components/KeyboardAwareScrollView";
import { Text } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import AddTravelDocumentEntryIllustration from "@/ui/illustrations/AddTravelDocumentEntryIllustration";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { useCameraPermission } from "../scanner/useCameraPermission";
import { EntryMethod } from "./EntryMethod";
import { ScanTermsBottomSheetContent } from "./ScanTermsBottomSheetContent";

/**
 * The insets are added to the gap and don't replace it, so with a gap of 16 and a bottom inset of
 * 34 the padding would be 50. Through flexGrow the content is centred when there is room to spare,
 * and still scrolls when there isn't.
 */
const createStyles = ({ safeAreaInsets, spacing }: StyleContext) => {
  const { gapL, gapXxl } = spacing;
  return StyleSheet.create({
    page: {
      flexGrow: 1,
      gap: gapL,
      paddingTop: gapL,
      paddingBottom: gapL + safeAreaInsets.bottom,
      paddingLeft: gapL + safeAreaInsets.left,
      paddingRight: gapL + safeAreaInsets.right,
    },
    content: { flexGrow: 1, justifyContent: "center", gap: gapXxl },
    header: { alignItems: "center", gap: gapL },
  });
};

/** Asks how the passport is to be added. */
export const AddTravelDocumentEntryScreen = ({
  route,
}: {
  route: AppRoute<typeof StackScreen.AddTravelDocumentEntry>;
}) => {
  const { deliveryId, paxId } = route.params;
  const { t } = useCmsTranslation();
  const styles = useThemeAwareObject(createStyles);
  const navigation = useAppNavigation();
  // The hook remembers a final refusal only while this screen stays mounted, which is what lets it
  // tell the passenger at the next attempt from here.
  const { handleCameraPermission } = useCameraPermission();
  // Empty until the sheet has mounted, hence the optional calls.
  const terms = useRef<BottomSheetHandle>(null);

  const openScanner = async () => {
    // The sheet goes before the permission is known, so it is closed after a refusal too and isn't
    // still open when the passenger returns from the scanner.
    terms.current?.dismiss();
    // The system's question can stay open for long. Focus is therefore checked after the answer
    // and not before: a passenger who has meanwhile gone elsewhere isn't pulled into the scanner.
    // A refusal needs nothing more here, as the hook shows the alert itself.
    if (!(await handleCameraPermission()) || !navigation.isFocused()) return;
    navigation.navigate(StackScreen.PassportScanScreen, { deliveryId, paxId });
  };

  return (
    <>
      <KeyboardAwareScrollView contentContainerStyle={styles.page}>
        <View style={styles.content}>
          <View style={styles.header}>
            <AddTravelDocumentEntryIllustration />
            <Text center {...textLooks.title} accessibilityRole="header">
              {t("documentEntryStep/title")}
            </Text>
          </View>
          <EntryMethod
            icon="ScanOutline"
            title={t("documentEntryStep/methods/scan/title")}
            description={t("documentEntryStep/methods/scan/description")}
            tag={t("documentEntryStep/methods/scan/tag/recommended")}
          />
          <EntryMethod
            icon="EditPenOutline"
            title={t("documentEntryStep/methods/manual/title")}
            description={t("documentEntryStep/methods/manual/description")}
          />
        </View>
        <Button
          type="primary"
          label={t("documentEntryStep/button/scan")}
          identityTag="documentEntryStep/button/scan"
          onPress={() => terms.current?.present()}
        />
        <Button
          type="secondary"
          label={t("documentEntryStep/button/manual")}
          identityTag="documentEntryStep/button/manual"
          onPress={() =>
            navigation.navigate(StackScreen.AddTravelDocumentManual, { deliveryId, paxId })
          }
        />
      </KeyboardAwareScrollView>
      <BottomSheetWithChildren ref={terms}>
        <ScanTermsBottomSheetContent
          onAcceptPress={openScanner}
          onCancelPress={() => terms.current?.dismiss()}
        />
      </BottomSheetWithChildren>
    </>
  );
};

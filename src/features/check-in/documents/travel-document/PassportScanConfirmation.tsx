/*
 * Lets a passenger check the data read by the camera and then save it, scan again or, after a
 * repeated scan, type it instead. The scan comes in through the route params and is merged with
 * the stored passenger on each render; that merged passenger decides whether Save is enabled and
 * is also what Save sends. Until then nothing is written. The modal closes through the callback
 * handed to savePassenger, while a pending write and its error code go to the page frame.
 */
import { StyleSheet, View } from "react-native";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import { StackScreen } from "@/navigation/routeNames";
import { useCountries } from "@/services/backend/queries/useCountries";
import { Button } from "@/ui/components/Button";
import { Text } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { FormPage } from "@/ui/navigation/flow/FormPage";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { usePassengerWrites } from "../../delivery/usePassengerWrites";
import { getContentForScannedTravelDocument } from "../document-card/describePassport";
import { PassportCard } from "../document-card/PassportCard";
import { useCloseDocumentModal } from "../frame/useCloseDocumentModal";
import { useCameraPermission } from "../scanner/useCameraPermission";
import { applyScannedPassport } from "./scannedPassport";

/**
 * The bottom inset is added to the padding instead of replacing it, so the last button keeps its
 * distance from the system area: an inset of 34 gives gapL + 34, an inset of 0 plain gapL.
 */
const createStyles = ({ safeAreaInsets, spacing: { gapL, gapM } }: StyleContext) =>
  StyleSheet.create({
    note: { marginTop: gapL },
    buttons: {
      gap: gapM,
      padding: gapL,
      paddingBottom: gapL + safeAreaInsets.bottom,
    },
  });

/** Shows what was read from a passport before it is saved. */
export const PassportScanConfirmation = ({
  route,
}: {
  route: AppRoute<typeof StackScreen.PassportScanConfirmation>;
}) => {
  // fromRescan is what scanAgain below sends to the scanner as true. Where it is set here, the
  // footer has manual entry as a further way out.
  const { deliveryId, paxId, scannedPassport, fromRescan } = route.params;
  const { t } = useCmsTranslation();
  const styles = useThemeAwareObject(createStyles);
  const navigation = useAppNavigation();
  const countries = useCountries();
  const close = useCloseDocumentModal();
  const { handleCameraPermission } = useCameraPermission();
  const { passenger, savePassenger, isMutationPending, errorCode } = usePassengerWrites({
    deliveryId,
    paxId,
  });
  // Undefined as long as the passenger isn't there or the scan lacks a needed value. Save is then
  // disabled, and the press handler checks the same value again before it writes.
  const changedPassenger = applyScannedPassport(passenger, scannedPassport);

  const scanAgain = async () => {
    // The permission request can take as long as a system dialog stays open, so the focus is asked
    // for after the await. Checked earlier, it would miss a passenger who has left meanwhile, and
    // the scanner would open on top of another screen.
    if (!(await handleCameraPermission()) || !navigation.isFocused()) return;
    navigation.navigate(StackScreen.PassportScanScreen, { deliveryId, paxId, fromRescan: true });
  };

  return (
    <FormPage
      header={{
        title: t("travelDocumentScanResultStep/title"),
        hideLeftButton: true,
        rightButtonTitle: t("buttons/save"),
        // close is handed over, not called here, so the page can stay open and show errorCode when
        // a write fails.
        onSavePress: () => changedPassenger && savePassenger(changedPassenger, close),
        isSaveEnabled: changedPassenger !== undefined && !isMutationPending,
      }}
      isMutationPending={isMutationPending}
      errorCode={errorCode}
      footer={
        <View style={styles.buttons}>
          {fromRescan && (
            <Button
              type="secondary"
              label={t("travelDocumentScanResultStep/button/enterManually")}
              identityTag="travelDocumentScanResultStep/button/enterManually"
              onPress={() =>
                navigation.navigate(StackScreen.AddTravelDocumentManual, { deliveryId, paxId })
              }
            />
          )}
          <Button
            type="secondary"
            rightIcon="ArrowRotateRight"
            label={t("travelDocumentScanResultStep/button/scanAgain")}
            identityTag="travelDocumentScanResultStep/button/scanAgain"
            onPress={scanAgain}
          />
        </View>
      }
    >
      <Text {...textLooks.body} status="secondary" spacing="gapL">
        {t("travelDocumentScanResultStep/description")}
      </Text>
      <PassportCard
        id={paxId}
        isRequiredInfoComplete
        readOnly
        paxDocumentData={getContentForScannedTravelDocument(scannedPassport, passenger, countries)}
      />
      {passenger?.nationality && (
        <Text status="secondary" style={styles.note}>
          {t("travelDocumentDataManually/nationality/info")}
        </Text>
      )}
    </FormPage>
  );
};

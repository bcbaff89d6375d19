import { CommonActions } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import { StackScreen } from "@/navigation/routeNames";
import type { ScannedPassport } from "@/services/platform/passportCamera";
import { Button } from "@/ui/components/Button";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { showCameraAccessAlert } from "./cameraAccessAlert";
import { PassportScanner } from "./PassportScanner";

const styles = StyleSheet.create({ screen: { flex: 1 } });

export const PassportScanScreen = ({
  route,
}: {
  route: AppRoute<typeof StackScreen.PassportScanScreen>;
}) => {
  const navigation = useAppNavigation();
  const { t } = useCmsTranslation(["oci"]);
  const { deliveryId, paxId } = route.params;

  const confirm = (scannedPassport: ScannedPassport) => {
    const params = { ...route.params, scannedPassport };
    const routes = [{ name: StackScreen.PassportScanConfirmation, params }];
    navigation.dispatch(CommonActions.reset({ index: 0, routes }));
  };

  const leave = () => {
    navigation.goBack();
    showCameraAccessAlert(t);
  };

  return (
    <View style={styles.screen}>
      <PassportScanner
        hintText={t("passportScanStep/instruction")}
        onDidCaptureId={confirm}
        onUnavailable={leave}
        help={{
          text: t("oci:passport_scan_help", true),
          action: (
            <Button
              type="secondary"
              label={t("travelDocumentScanResultStep/button/enterManually")}
              identityTag="travelDocumentScanResultStep/button/enterManually"
              onPress={() =>
                navigation.navigate(StackScreen.AddTravelDocumentManual, { deliveryId, paxId })
              }
            />
          ),
        }}
      />
    </View>
  );
};

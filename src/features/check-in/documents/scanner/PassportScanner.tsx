import { StyleSheet, View } from "react-native";
import { useAppWindow } from "@/services/platform/appWindow";
import { PassportCamera, type ScannedPassport } from "@/services/platform/passportCamera";
import { Tokens } from "@/ui/design-system/tokens";
import { ScannerOverlayMask } from "./ScannerOverlayMask";
import { usePassportScanner } from "./usePassportScanner";

interface PassportScannerProps {
  onDidCaptureId: (passport: ScannedPassport) => void;
  /** The camera is out of reach, so nothing will be read. */
  onUnavailable: () => void;
  hintText?: string;
}

const scanArea = { width: 0.9, height: 0.35 };

const styles = StyleSheet.create({
  /** Dark until the camera has a picture. */
  layer: { ...StyleSheet.absoluteFill, backgroundColor: Tokens.background.inversePrimary },
});

export const PassportScanner = ({ hintText, ...handlers }: PassportScannerProps) => {
  const screen = useAppWindow();
  const scanner = usePassportScanner(handlers);

  return (
    <View style={styles.layer}>
      <PassportCamera scanArea={scanArea} {...scanner} />
      <ScannerOverlayMask
        scanAreaWidth={scanArea.width * screen.width}
        scanAreaHeight={scanArea.height * screen.height}
        screenWidth={screen.width}
        hintText={hintText}
      />
    </View>
  );
};

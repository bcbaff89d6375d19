import { Dimensions, StyleSheet, View } from "react-native";
import { PassportCamera, type ScannedPassport } from "@/services/platform/passportCamera";
import { ScannerOverlayMask } from "./ScannerOverlayMask";
import { usePassportScanner } from "./usePassportScanner";

interface PassportScannerProps {
  onDidCaptureId: (passport: ScannedPassport) => void;
  /** The camera is out of reach, so nothing will be read. */
  onUnavailable: () => void;
  hintText?: string;
}

const scanArea = { width: 0.9, height: 0.35 };

/** The window stays where it is when the phone is turned. */
const screen = Dimensions.get("window");

const styles = StyleSheet.create({ layer: StyleSheet.absoluteFill });

export const PassportScanner = ({ hintText, ...handlers }: PassportScannerProps) => (
  <View style={styles.layer}>
    <PassportCamera scanArea={scanArea} {...usePassportScanner(handlers)} />
    <ScannerOverlayMask
      scanAreaWidth={scanArea.width * screen.width}
      scanAreaHeight={scanArea.height * screen.height}
      screenWidth={screen.width}
      hintText={hintText}
    />
  </View>
);

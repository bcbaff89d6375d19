import { type ReactNode, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAppWindow } from "@/services/platform/appWindow";
import {
  PassportCamera,
  type ScannedPassport,
  type Size,
} from "@/services/platform/passportCamera";
import { Tokens } from "@/ui/design-system/tokens";
import { getScanArea } from "./getScanArea";
import { ScannerOverlayMask } from "./ScannerOverlayMask";
import { usePassportScanner } from "./usePassportScanner";

interface PassportScannerProps {
  onDidCaptureId: (passport: ScannedPassport) => void;
  /** The camera is out of reach, so nothing will be read. */
  onUnavailable: () => void;
  hintText?: string;
  /** For whoever has held a passport into the frame for long: what to do better, and another way. */
  help?: { text: string; action: ReactNode };
}

const LONG_IN_MILLISECONDS = 10_000;

const { gapL } = Tokens.spacing;

const styles = StyleSheet.create({
  /** Dark until the camera has a picture. */
  layer: { ...StyleSheet.absoluteFill, backgroundColor: Tokens.background.inversePrimary },
  action: { position: "absolute", top: gapL, left: gapL, right: gapL },
});

export const PassportScanner = ({ hintText, help, ...handlers }: PassportScannerProps) => {
  const appWindow = useAppWindow();
  const [measured, setMeasured] = useState<Size>();
  const [isTakingLong, setIsTakingLong] = useState(false);
  const scanner = usePassportScanner(handlers);
  const { isOn } = scanner;
  const { width, height } = measured ?? appWindow;
  const scanArea = getScanArea({ width, height });

  useEffect(() => {
    if (!isOn) return undefined;
    const timer = setTimeout(() => setIsTakingLong(true), LONG_IN_MILLISECONDS);
    return () => clearTimeout(timer);
  }, [isOn]);

  return (
    <View style={styles.layer} onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout)}>
      <PassportCamera scanArea={scanArea} {...scanner} />
      <ScannerOverlayMask
        scanAreaWidth={scanArea.width * width}
        scanAreaHeight={scanArea.height * height}
        screenWidth={width}
        hintText={isTakingLong && help ? help.text : hintText}
      />
      {isTakingLong && help && <View style={styles.action}>{help.action}</View>}
    </View>
  );
};

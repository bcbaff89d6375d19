/*
 * Mounts the scanner only while a scan runs and prints the outcome as a line of text. A capture
 * and a missing camera both end in finish, which removes the scanner and replaces the text of the
 * scan before.
 */
import { useState } from "react";
import { PassportScanner } from "@/features/check-in/documents/scanner/PassportScanner";
import { useAppWindow } from "@/services/platform/appWindow";
import { Button } from "@/ui/components/Button";
import { Text } from "@/ui/components/Text";
import { Screen } from "../Screen";
import { Specimen } from "../Specimen";

/** Tells what the passport says that is held in front of the camera. */
export const PassportScanning = () => {
  const { height } = useAppWindow();
  const [isScanning, setIsScanning] = useState(false);
  const [result, setResult] = useState("");

  const finish = (text: string) => {
    setIsScanning(false);
    setResult(text);
  };

  return (
    <Specimen state="scans with this device's camera">
      <Button label="Scan" onPress={() => setIsScanning(true)} />
      <Text testID="result">{result}</Text>
      {isScanning && (
        <Screen height={height}>
          <PassportScanner
            hintText="Place the page with your photo inside the frame and hold your device still."
            onDidCaptureId={(passport) => finish(Object.values(passport).flatMap(tell).join(" "))}
            onUnavailable={() => finish("no camera")}
          />
        </Screen>
      )}
    </Specimen>
  );
};

/**
 * Text stays as it is, and an object becomes its values joined by hyphens, so "AB" and { x: 1, y:
 * 2 } end up as "AB 1-2". Being a const, it is set only after the component is defined, which
 * works because it is read on capture and not while the module loads.
 */
const tell = (value: string | object) =>
  typeof value === "string" ? value : Object.values(value).join("-");

import { CameraView } from "expo-camera";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { logError } from "../logging";
import { isIOS } from "../platform";
import { deletePictureStrips } from "./deletePictureStrips";
import type { Size } from "./getScanRectangle";
import type { ScannedPassport } from "./ScannedPassport";
import { scanPictures } from "./scanPictures";
import { takeGreyPicture } from "./takeGreyPicture";

export interface PassportCameraProps {
  /** Off, the camera is free for other programs and nothing is read. */
  isOn: boolean;
  /** The part in the middle of the view that is read, as fractions of its width and height. */
  scanArea: { width: number; height: number };
  /** Called once; what the camera sees afterwards isn't read. */
  onRead: (passport: ScannedPassport) => void;
  /** There is no camera, another program holds it, or it may not be used. */
  onUnavailable: () => void;
}

/**
 * About 5 megapixels: the scan area of a larger photo would be made smaller anyway. Android takes the closest
 * size that the camera has, first of the smaller ones: where that is far too small, the largest is taken. iOS
 * knows no such sizes.
 */
const PICTURE_SIZE = isIOS ? undefined : "2592x1944";

const styles = StyleSheet.create({ view: { flex: 1 } });

/** Shows what the camera sees, and reads the passport that is held into the scan area. */
export const PassportCamera = (props: PassportCameraProps) => {
  const { isOn } = props;
  const latestProps = useRef(props);
  const camera = useRef<CameraView>(null);
  const size = useRef<Size>({ width: 0, height: 0 });
  const [isReady, setIsReady] = useState(false);
  const [pictureSize, setPictureSize] = useState(PICTURE_SIZE);

  useEffect(() => {
    latestProps.current = props;
  });

  useEffect(() => {
    if (!isOn || !isReady) return undefined;
    deletePictureStrips();
    const stop = scanPictures({
      takePicture: async () => {
        if (!camera.current) throw new Error("The camera is off.");
        const { scanArea } = latestProps.current;
        const takeLargest = () => setPictureSize(undefined);
        return takeGreyPicture(camera.current, size.current, scanArea, takeLargest);
      },
      onRead: (passport) => latestProps.current.onRead(passport),
      onFailure: () => latestProps.current.onUnavailable(),
    });
    return () => {
      stop();
      setIsReady(false);
    };
  }, [isOn, isReady]);

  return (
    <View
      style={styles.view}
      onLayout={({ nativeEvent }) => {
        size.current = nativeEvent.layout;
      }}
    >
      {isOn && (
        <CameraView
          ref={camera}
          style={styles.view}
          animateShutter={false}
          pictureSize={pictureSize}
          onCameraReady={() => setIsReady(true)}
          onMountError={({ message }) => {
            logError({ functionName: "PassportCamera", error: new Error(message) });
            props.onUnavailable();
          }}
        />
      )}
    </View>
  );
};

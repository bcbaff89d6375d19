/*
 * Shows the camera's stream in a video element and reads passports off it in the browser. While
 * isOn is set, an effect opens the camera and gives scanPictures a function that cuts the scan
 * area out of the current frame and turns it grey. Switching off or unmounting ends the scan and
 * frees the camera.
 */
import { type CSSProperties, useEffect, useRef } from "react";
import { getScanRectangle, PICTURE_WIDTH, type Size } from "./getScanRectangle";
import type { PassportCamera as Contract } from "./PassportCamera";
import type { GreyPicture } from "./reader/GreyPicture";
import { scanPictures } from "./scanPictures";

/**
 * With "cover" the video fills the view and loses its edges evenly, which is what getScanRectangle
 * reckons with.
 */
const style: CSSProperties = { width: "100%", height: "100%", objectFit: "cover" };

const toGrey = ({ width, height, data }: ImageData): GreyPicture => {
  const points = new Uint8Array(width * height);
  for (let at = 0; at < points.length; at++) {
    const [red, green, blue] = [data[4 * at], data[4 * at + 1], data[4 * at + 2]] as number[];
    // The weights add up to 1, so the result fits a byte, and storing it drops the fraction: 200,
    // 100 and 50 give 124.5, kept as 124.
    points[at] = 0.3 * (red as number) + 0.59 * (green as number) + 0.11 * (blue as number);
  }
  return { width, height, points };
};

const takeGreyPicture = (video: HTMLVideoElement, scanArea: Size): GreyPicture => {
  const { videoWidth, videoHeight, clientWidth, clientHeight } = video;
  // The width is 0 until the stream's metadata has loaded, and the scale couldn't be worked out
  // from it.
  if (!videoWidth) throw new Error("The camera has no picture yet.");
  const area = getScanRectangle(
    { width: videoWidth, height: videoHeight },
    { width: clientWidth, height: clientHeight },
    scanArea,
  );
  const width = PICTURE_WIDTH;
  // Keeps the area's shape: 1728 by 378 points become 1000 by 219.
  const height = Math.round((width * area.height) / area.width);
  const context = new OffscreenCanvas(width, height).getContext("2d", { willReadFrequently: true });
  if (!context) throw new Error("This browser can't draw.");
  context.drawImage(
    video,
    area.originX,
    area.originY,
    area.width,
    area.height,
    0,
    0,
    width,
    height,
  );
  return toGrey(context.getImageData(0, 0, width, height));
};

/** The camera at the back, where there is one, as sharp as it gets. */
const openCamera = () =>
  navigator.mediaDevices.getUserMedia({
    video: { facingMode: "environment", width: { ideal: 1920 }, height: { ideal: 1920 } },
  });

export const PassportCamera: typeof Contract = (props) => {
  const { isOn } = props;
  // Read through a ref, new callbacks or another scan area take effect without the camera being
  // opened again.
  const latestProps = useRef(props);
  const element = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    latestProps.current = props;
  });

  useEffect(() => {
    const video = element.current;
    if (!isOn || !video) return undefined;
    let isLeft = false;
    let stop = () => {};
    const giveUp = () => {
      if (!isLeft) latestProps.current.onUnavailable();
    };

    const start = async () => {
      const stream = await openCamera();
      const stopScan = scanPictures({
        takePicture: async () => takeGreyPicture(video, latestProps.current.scanArea),
        onRead: (passport) => latestProps.current.onRead(passport),
        onFailure: giveUp,
      });
      stop = () => {
        stopScan();
        for (const track of stream.getTracks()) track.stop();
        video.srcObject = null;
      };
      // The view may have been left while the camera was still opening. The cleanup then only
      // called the empty stop, so the stream is ended here.
      if (isLeft) return stop();
      // Another program took the camera, it was unplugged, or the permission has gone.
      for (const track of stream.getTracks()) track.addEventListener("ended", giveUp);
      video.srcObject = stream;
    };
    start().catch(giveUp);

    return () => {
      isLeft = true;
      stop();
    };
  }, [isOn]);

  return <video ref={element} style={style} autoPlay muted playsInline />;
};

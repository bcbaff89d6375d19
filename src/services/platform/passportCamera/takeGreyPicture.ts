import type { CameraView, PictureRef } from "expo-camera";
import { File } from "expo-file-system";
import { ImageManipulator, type ImageRef, SaveFormat } from "expo-image-manipulator";
import { decode } from "jpeg-js";
import { Dimensions } from "react-native";
import { getScanRectangle, PICTURE_WIDTH, type Size } from "./getScanRectangle";
import type { GreyPicture } from "./reader/GreyPicture";

/** Unpacking can't be interrupted, so it is done in strips, with time for the screen in between. */
const STRIP_HEIGHT = 64;

/** Cameras may have no size of this shape between their largest and 640 x 480, in which no passport can be read. */
const FEWEST_POINTS = 1_000_000;

/** Without the change to red, green and blue, the first of three values is the brightness. */
const unpackBrightness = (file: Uint8Array) => {
  const { data } = decode(file, { useTArray: true, colorTransform: false, formatAsRGBA: false });
  const points = new Uint8Array(data.length / 3);
  for (let at = 0, end = points.length; at < end; at++) points[at] = data[3 * at] as number;
  return points;
};

const readStrip = async (picture: ImageRef, top: number) => {
  const height = Math.min(STRIP_HEIGHT, picture.height - top);
  const area = { originX: 0, originY: top, width: picture.width, height };
  const strip = await ImageManipulator.manipulate(picture).crop(area).renderAsync();
  const { uri } = await strip.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 });
  strip.release();
  const file = new File(uri);
  try {
    return unpackBrightness(await file.bytes());
  } finally {
    file.delete();
  }
};

/** A photo follows how the phone is held, though the screen doesn't turn: it may lie on its side. */
const cutOut = (photo: PictureRef, view: Size, scanArea: Size) => {
  const { width, height } = photo;
  const screen = Dimensions.get("screen");
  const isOnItsSide = width > height !== screen.width > screen.height;
  const context = ImageManipulator.manipulate(photo);
  if (isOnItsSide) context.rotate(90);
  const size = isOnItsSide ? { width: height, height: width } : { width, height };
  return context
    .crop(getScanRectangle(size, view, scanArea))
    .resize({ width: PICTURE_WIDTH })
    .renderAsync();
};

/**
 * What lies in the scan area, perhaps upside down. The photo itself is never written to a file, its strips are
 * deleted.
 */
export const takeGreyPicture = async (
  camera: CameraView,
  view: Size,
  scanArea: Size,
  onTooSmall: () => void,
): Promise<GreyPicture> => {
  const photo = await camera.takePictureAsync({ pictureRef: true, shutterSound: false });
  if (photo.width * photo.height < FEWEST_POINTS) onTooSmall();
  const picture = await cutOut(photo, view, scanArea).finally(() => photo.release());
  try {
    const { width, height } = picture;
    const points = new Uint8Array(width * height);
    for (let top = 0; top < height; top += STRIP_HEIGHT) {
      points.set(await readStrip(picture, top), top * width);
    }
    return { width, height, points };
  } finally {
    picture.release();
  }
};

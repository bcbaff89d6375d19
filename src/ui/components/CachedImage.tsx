import type { ImageSource, ImageStyle } from "expo-image";
import { useEffect, useState } from "react";
import type { StyleProp } from "react-native";
import { type BuiltInPictureName, builtInPictures } from "@/images/builtInPictures";
import {
  downloadFileToInternalDocumentFSOnce,
  fileCacheExistsInInternalDocumentFS,
  getCachedFileSource,
} from "@/services/platform/fileCache";
import { DecorativePicture } from "./DecorativePicture";

interface CachedImageProps {
  externalUrl?: string;
  /** Stands in for a picture that isn't here. */
  defaultSource?: BuiltInPictureName;
  /** Shows the picture as soon as it has been downloaded, not only the next time. */
  allowHotSwap?: boolean;
  style?: StyleProp<ImageStyle>;
  testID?: string;
}

/** A picture from the web that is downloaded once. */
export const CachedImage = ({
  externalUrl,
  defaultSource,
  allowHotSwap = false,
  style,
  testID,
}: CachedImageProps) => {
  const [source, setSource] = useState<ImageSource | number>();
  const defaultPicture = defaultSource && builtInPictures[defaultSource];

  useEffect(() => {
    let isCurrent = true;
    const show = (newSource?: ImageSource | number) => {
      if (isCurrent) setSource(newSource);
    };

    const showPicture = async (url: string) => {
      const isHere = await fileCacheExistsInInternalDocumentFS(url);
      if (!isHere && !allowHotSwap) show(defaultPicture);
      await downloadFileToInternalDocumentFSOnce(url);
      if (isHere || allowHotSwap) show({ uri: await getCachedFileSource(url) });
    };

    show(undefined);
    if (externalUrl) showPicture(externalUrl).catch(() => show(defaultPicture));
    else show(defaultPicture);

    return () => {
      isCurrent = false;
    };
  }, [externalUrl, allowHotSwap, defaultPicture]);

  if (!source) return null;
  return (
    <DecorativePicture
      source={source}
      // The file lies in the app's own cache already.
      cachePolicy="memory"
      style={style}
      testID={testID}
    />
  );
};

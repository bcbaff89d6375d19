import { Image, type ImageStyle } from "expo-image";
import type { StyleProp } from "react-native";

interface CachedImageProps {
  externalUrl: string;
  style?: StyleProp<ImageStyle>;
  testID?: string;
}

/** A picture from the web that is downloaded once; nothing shows until it is here. */
export const CachedImage = ({ externalUrl, style, testID }: CachedImageProps) => (
  <Image
    source={externalUrl}
    cachePolicy="disk"
    accessibilityIgnoresInvertColors
    style={style}
    testID={testID}
  />
);

import { Image, type ImageProps } from "expo-image";

type DecorativePictureProps = Omit<ImageProps, "accessible" | "accessibilityLabel" | "alt">;

/**
 * A picture that tells nothing beyond the texts around it: screen readers pass it over. In the browser
 * that takes an empty label, since they would read the file's name in place of a missing one.
 */
export const DecorativePicture = (props: DecorativePictureProps) => (
  <Image accessibilityIgnoresInvertColors {...props} accessible={false} accessibilityLabel="" />
);

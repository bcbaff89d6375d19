/*
 * Renders an empty box with a fixed extent in one direction and the full size of its parent in the
 * other. The caller's style comes last and can override both.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useTheme } from "@/ui/design-system/theme";
import type { SpacingToken } from "@/ui/design-system/tokens";
import {
  type TextCategoryAndroid,
  type TextCategoryIOS,
  TextCategoryStyleAndroid,
  TextCategoryStyleIOS,
} from "@/ui/design-system/typography";

interface SpacerProps {
  size?: SpacingToken;
  /** As high as a line of text; the Android category wins on both platforms. */
  textSpacing?: { ios?: TextCategoryIOS; android?: TextCategoryAndroid };
  vertical?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * A category missing from the Android table yields undefined, so the iOS one is tried next.
 */
const lineHeightOf = ({ ios, android }: NonNullable<SpacerProps["textSpacing"]>) =>
  (android && TextCategoryStyleAndroid[android]?.lineHeight) ??
  (ios && TextCategoryStyleIOS[ios]?.lineHeight);

export const Spacer = ({ size, textSpacing, vertical, style, testID }: SpacerProps) => {
  const { spacing } = useTheme().theme;
  // An explicit size beats textSpacing. The ?? operator skips only missing values, so a token of 0
  // would count as a size.
  const extent =
    (size && spacing[size]) ?? (textSpacing && lineHeightOf(textSpacing)) ?? spacing.gapL;

  return (
    <View
      testID={testID}
      style={[
        vertical ? { width: extent, height: "100%" } : { width: "100%", height: extent },
        style,
      ]}
    />
  );
};

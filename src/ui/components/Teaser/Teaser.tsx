/*
 * Draws a pressable card with a picture on top and, below it, two lines of text beside an optional
 * arrow. The styles come from `useTeaserStyles`, which sizes the card by the window, and a press
 * goes through `usePressOnce` before it reaches `onPress`. One helper derives the test identifiers
 * of the card and its parts from the same props.
 */
import { type PressableProps, View } from "react-native";
import { DEFAULT_IMAGE } from "@/common/constants";
import { ElementID } from "@/ui/design-system/testIdentifiers";
import { textLooks } from "@/ui/design-system/typography";
import { CachedImage } from "../CachedImage";
import { getPartTestID } from "../getPartTestID";
import { Icon } from "../Icon";
import { Text } from "../Text";
import { Touchable } from "../Touchable";
import { usePressOnce } from "../usePressOnce";
import { useTeaserStyles } from "./useTeaserStyles";

interface TeaserProps {
  url?: string;
  headline: string;
  subline: string;
  showIcon?: boolean;
  onPress: PressableProps["onPress"];
  testID?: string;
  /** Names the card in its test identifiers when it has none of its own. */
  testIDContext?: string;
  index?: number;
}

/** A picture card that leads to another screen. */
export const Teaser = (props: TeaserProps) => {
  // `testID`, `testIDContext` and `index` aren't unpacked here; they travel to `getPartTestID`
  // inside the whole props object.
  const { url, headline, subline, showIcon, onPress } = props;
  const styles = useTeaserStyles();
  const getTestID = (part?: string) => getPartTestID(ElementID.teaser, props, part);

  // With `accessible` off, screen readers can reach the texts inside one by one. An empty `url`
  // falls back to the default picture just as a missing one does.
  return (
    <Touchable
      accessible={false}
      accessibilityRole="button"
      onPress={usePressOnce(onPress)}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      testID={getTestID()}
    >
      <View style={styles.frame}>
        <CachedImage
          externalUrl={url || DEFAULT_IMAGE}
          allowHotSwap
          style={styles.picture}
          testID={getTestID(ElementID.image)}
        />
      </View>
      <View style={styles.foot}>
        <View style={styles.texts}>
          <Text {...textLooks.heading} testID={getTestID(ElementID.mainText)}>
            {headline}
          </Text>
          <Text {...textLooks.callout} status="secondary" testID={getTestID(ElementID.subline)}>
            {subline}
          </Text>
        </View>
        {showIcon && <Icon name="ArrowRightOutline" />}
      </View>
    </Touchable>
  );
};

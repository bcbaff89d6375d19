/*
 * Draws a radio row whose children unfold beneath it while it is selected. The parent owns the
 * selection: a press just calls onSelect, and the change comes back through the selected prop.
 * Once the children are laid out, their measured height goes into state, and the animated body
 * grows to it while they fade in. On closing, height and opacity run back to 0.
 */
import { type PropsWithChildren, type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, withDelay, withTiming } from "react-native-reanimated";
import { Radio } from "@/ui/components/Radio";
import { Text } from "@/ui/components/Text";
import { Touchable } from "@/ui/components/Touchable";
import { useLazyFlag } from "@/ui/components/useLazyFlag";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Primitives, Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";

interface PaymentMethodRowProps {
  icon: ReactNode;
  name: string;
  selected?: boolean;
  onSelect: () => void;
  testID?: string;
}

/**
 * In milliseconds. The height is done after 350; the fade starts at 150 and ends at 150 + 350 =
 * 500, the same sum that the lazy flag gets as its delay.
 */
const DURATION = 350;
const FADE_DELAY = 150;

const { gapM, gapL, radiusS } = Tokens.spacing;

/**
 * The content is taken out of the flow, so it keeps its natural height while the body around it is
 * shorter and cuts it off.
 */
const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", gap: gapM, padding: gapL },
  mark: {
    width: 32,
    height: 32,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radiusS,
    backgroundColor: Primitives.color.brand.brand62,
  },
  name: { flex: 1 },
  body: { overflow: "hidden" },
  content: {
    position: "absolute",
    left: 0,
    right: 0,
    paddingHorizontal: gapL,
    paddingBottom: gapL,
  },
});

/** A row that shows more about itself while it is the selected one. */
export const PaymentMethodRow = ({
  icon,
  name,
  selected = false,
  onSelect,
  children,
  testID,
}: PropsWithChildren<PaymentMethodRowProps>) => {
  // Stays 0 until the content reports its first layout, so a row that opens for the first time
  // unfolds once its height is known. If the content later changes its height, the new value
  // becomes the target and the row moves to it.
  const [height, setHeight] = useState(0);
  // Neither the keyboard nor a screen reader may reach what lies in a closed row.
  const isDrawn = useLazyFlag(selected, { deactivationDelay: DURATION + FADE_DELAY });
  const bodyStyle = useAnimatedStyle(
    () => ({
      height: withTiming(selected ? height : 0, { duration: DURATION }),
      opacity: withDelay(FADE_DELAY, withTiming(selected ? 1 : 0, { duration: DURATION })),
    }),
    [selected, height],
  );

  // The Touchable carries the role, state and name of the radio button. The drawn Radio is hidden
  // from screen readers, as it would only repeat them.
  return (
    <View>
      <Touchable
        accessibilityRole="radio"
        aria-checked={selected}
        aria-label={name}
        onPress={onSelect}
        style={styles.head}
        testID={generateTestID([testID, "row"])}
      >
        <View style={styles.mark}>{icon}</View>
        <Text {...textLooks.strong} style={styles.name} testID={generateTestID([testID, "name"])}>
          {name}
        </Text>
        <Radio selected={selected} aria-hidden />
      </Touchable>
      <Animated.View style={[styles.body, bodyStyle]}>
        {(selected || isDrawn) && (
          <View
            style={styles.content}
            onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          >
            {children}
          </View>
        )}
      </Animated.View>
    </View>
  );
};

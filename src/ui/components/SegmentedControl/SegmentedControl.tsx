/*
 * Lays out equally wide tabs in a rounded row and puts the moving outline over them. The choice
 * belongs to the caller: a press only reports an index, and the outline moves once a new
 * selectedIndex comes back. The one state kept here is the measured row width, from which the
 * outline gets its segment width.
 */
import { useState } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { Primitives } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { Tab, TabRow } from "../TabRow";
import { Text, type TextProps } from "../Text";
import { Highlight } from "./Highlight";

interface SegmentedControlProps {
  values: string[];
  selectedIndex: number;
  /**
   * Not called for the segment that is already chosen, since Tab disables it.
   */
  onChange: (index: number) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * Used for the row's border and again when the segment width is worked out, so both stay in
 * agreement: a row of 302 with three values gives (302 - 2) / 3 = 100.
 */
const BORDER_WIDTH = 1;

const createStyles = ({ colors: { background }, spacing }: StyleContext) =>
  StyleSheet.create({
    row: {
      flexDirection: "row",
      alignItems: "center",
      minHeight: 38,
      borderWidth: BORDER_WIDTH,
      borderColor: Primitives.color.neutral.grey1,
      borderRadius: 60,
      backgroundColor: background.primary,
    },
    segment: {
      flex: 1,
      paddingVertical: spacing.gapS,
      paddingHorizontal: spacing.gapXs,
      borderRadius: 60,
    },
  });

/**
 * Both looks differ in category, and only the other one sets a status; a segment gets one of them
 * whole, never a mix.
 */
const selectedText: TextProps = {
  categoryIOS: TextCategoryIOS.FootnoteBold,
  categoryAndroid: TextCategoryAndroid.LabelLarge,
};
const otherText: TextProps = {
  categoryIOS: TextCategoryIOS.FootnoteRegular,
  categoryAndroid: TextCategoryAndroid.BodyMedium,
  status: "secondary",
};

export const SegmentedControl = ({
  values,
  selectedIndex,
  onChange,
  disabled,
  style,
  testID,
}: SegmentedControlProps) => {
  const styles = useThemeAwareObject(createStyles);
  // Zero means not measured yet. The outline is mounted only above zero, so it starts at its
  // segment instead of sliding there from a row without width.
  const [rowWidth, setRowWidth] = useState(0);

  return (
    <TabRow
      onLayout={({ nativeEvent }) => setRowWidth(nativeEvent.layout.width)}
      style={[styles.row, style]}
      testID={generateTestID(testID)}
    >
      {values.map((value, index) => {
        const isSelected = index === selectedIndex;
        return (
          <Tab
            // biome-ignore lint/suspicious/noArrayIndexKey: a segment is its place
            key={index}
            isSelected={isSelected}
            disabled={disabled}
            onPress={() => onChange(index)}
            testID={generateTestID([testID, "slider_item", value, isSelected && "selected"])}
            style={styles.segment}
          >
            <Text center numberOfLines={1} {...(isSelected ? selectedText : otherText)}>
              {value}
            </Text>
          </Tab>
        );
      })}
      {rowWidth > 0 && (
        <Highlight
          segmentWidth={(rowWidth - 2 * BORDER_WIDTH) / values.length}
          selectedIndex={selectedIndex}
        />
      )}
    </TabRow>
  );
};

/*
 * Shows a row of equally wide tabs in which the chosen one has the lighter role of primary
 * background. The caller owns the selection: a press reports the tab's position, and the look
 * changes when selectedIndex does. Roles, focus and the block on pressing the chosen tab come from
 * Tab and TabRow.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { Tab, TabRow } from "./TabRow";
import { Text } from "./Text";

interface TabControlProps {
  values: string[];
  /**
   * An index outside the values marks no tab, and then none is blocked as chosen.
   */
  selectedIndex: number;
  onChange: (index: number) => void;
  /**
   * Applies to all tabs at once.
   */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /**
   * Matched to values by position; a tab without an entry gets no testID.
   */
  tabTestIDs?: string[];
}

/**
 * selectedTab sets nothing but the background and must follow tab in the style list to take
 * effect.
 */
const createStyles = ({ colors: { background }, spacing }: StyleContext) =>
  StyleSheet.create({
    row: { flexDirection: "row" },
    tab: {
      flex: 1,
      justifyContent: "center",
      paddingVertical: spacing.gapM,
      paddingHorizontal: spacing.gapS,
      backgroundColor: background.tertiary,
    },
    selectedTab: { backgroundColor: background.primary },
  });

export const TabControl = ({
  values,
  selectedIndex,
  onChange,
  disabled,
  style,
  testID,
  tabTestIDs,
}: TabControlProps) => {
  const styles = useThemeAwareObject(createStyles);

  return (
    <TabRow testID={testID} style={[styles.row, style]}>
      {values.map((value, index) => (
        <Tab
          // biome-ignore lint/suspicious/noArrayIndexKey: a tab is its place
          key={index}
          isSelected={index === selectedIndex}
          disabled={disabled}
          onPress={() => onChange(index)}
          testID={tabTestIDs?.[index]}
          style={[styles.tab, index === selectedIndex && styles.selectedTab]}
        >
          <Text center {...textLooks.heading}>
            {value}
          </Text>
        </Tab>
      ))}
    </TabRow>
  );
};

/*
 * Draws an icon and a text side by side as a single element for screen readers. The row carries
 * the label and the text inside is hidden from them, so that it isn't read a second time.
 */
import { StyleSheet, View } from "react-native";
import { Icon, type IconProps } from "@/ui/components/Icon";
import { Text } from "@/ui/components/Text";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";

interface PaxInfoIconProps {
  icon: IconProps["name"];
  infoText: string;
  /** Left out, the text is read as it stands. */
  accessibilityLabel?: string;
  testID?: string;
}

/**
 * `flex: 1` with `minWidth: 0` lets a long text, such as an email address, shrink to the space
 * beside the icon.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  text: { flex: 1, minWidth: 0, marginLeft: Tokens.spacing.gapS },
});

/** A line with an icon in a passenger's card. */
export const PaxInfoIcon = ({
  icon,
  infoText,
  accessibilityLabel = infoText,
  testID,
}: PaxInfoIconProps) => (
  <View
    accessible
    role="img"
    accessibilityLabel={accessibilityLabel}
    style={styles.row}
    testID={generateTestID([testID, "info_icon_container"])}
  >
    <Icon name={icon} size={20} testID="user_info_row_icon" />
    <Text {...textLooks.body} aria-hidden style={styles.text}>
      {infoText}
    </Text>
  </View>
);

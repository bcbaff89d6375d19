import { StyleSheet, View } from "react-native";
import { Separator } from "@/ui/components/Separator";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";

export interface ExtraLine {
  name: string;
  value?: string;
  /** Every other line has a divider above it. */
  suppressDivider?: boolean;
}

const { gapXs } = Tokens.spacing;

const styles = StyleSheet.create({
  divider: { marginVertical: gapXs },
  // Keeps lines apart that have no divider between them.
  line: { paddingVertical: gapXs, gap: gapXs },
});

/** One line in a group of extras. */
export const ExtraItemComponent = ({ name, value, suppressDivider }: ExtraLine) => (
  <>
    {!suppressDivider && <Separator style={styles.divider} />}
    <View style={styles.line}>
      <Text>{name}</Text>
      {value ? <Text status="secondary">{value}</Text> : null}
    </View>
  </>
);

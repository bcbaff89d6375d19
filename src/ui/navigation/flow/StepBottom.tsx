import { StyleSheet, View } from "react-native";
import { Button, type ButtonProps } from "@/ui/components/Button";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { textLooks } from "@/ui/design-system/typography";

export interface StepBottomProps {
  hint?: string;
  /** From top to bottom; a button without a type is a primary one. */
  buttonProps: readonly ButtonProps[];
}

const styles = StyleSheet.create({ column: { gap: Tokens.spacing.gapL } });

/** What a step puts into the area at the bottom. */
export const StepBottom = ({ hint, buttonProps }: StepBottomProps) => (
  <View style={styles.column}>
    {hint && (
      <Text {...textLooks.callout} spacing="gapS">
        {hint}
      </Text>
    )}
    {buttonProps.map((button) => (
      <Button key={button.label} type="primary" {...button} />
    ))}
  </View>
);

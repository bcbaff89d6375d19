/*
 * Stacks an optional secondary label over a body text, in a fragment, so the parent's layout and
 * gaps apply to both texts directly.
 */
import { Text, type TextProps } from "@/ui/components/Text";
import { textLooks } from "@/ui/design-system/typography";

interface LabelledTextProps {
  label?: string;
  text: string;
  labelTestID?: string;
  textTestID?: string;
  /**
   * Goes to the label alone, so it has no effect without one.
   */
  spacing?: TextProps["spacing"];
}

/** A detail of what was entered, with its name above it. */
export const LabelledText = ({
  label,
  text,
  labelTestID,
  textTestID,
  spacing,
}: LabelledTextProps) => (
  <>
    {label && (
      <Text {...textLooks.note} status="secondary" spacing={spacing} testID={labelTestID}>
        {label}
      </Text>
    )}
    <Text {...textLooks.body} testID={textTestID}>
      {text}
    </Text>
  </>
);

import { isBrowser } from "@/services/platform/platform";
import type { ItemProps } from "./Item";
import { Radio } from "./Radio";

interface Choice {
  label: string;
  selected: boolean;
  onPress: () => void;
  /** Of the mark at the row's end. */
  testID: string;
}

/** The row of a list that one entry is chosen from. */
export const createRadioRow = ({ label, selected, onPress, testID }: Choice): ItemProps => {
  const control = { role: "radio", "aria-checked": selected } as const;
  return {
    ...control,
    label,
    onPress,
    rightChildren: (
      <Radio
        // Screen readers find the row in the browser, but only what lies in it on phones.
        {...(isBrowser ? { tabIndex: -1 } : { ...control, accessibilityLabel: label })}
        selected={selected}
        onPress={onPress}
        testID={testID}
      />
    ),
  };
};

import { isBrowser } from "@/services/platform/platform";
import { Touchable, type TouchableProps } from "../Touchable";

interface TabProps extends TouchableProps {
  isSelected: boolean;
}

/** The chosen tab takes no presses. */
export const Tab = ({ isSelected, disabled, ...props }: TabProps) => (
  <Touchable
    {...props}
    accessibilityRole="tab"
    aria-selected={isSelected || (isBrowser ? false : undefined)}
    disabled={isSelected || disabled}
    // The Tab key stops at the chosen one only; the arrow keys lead to the others.
    tabIndex={isSelected ? 0 : -1}
  />
);

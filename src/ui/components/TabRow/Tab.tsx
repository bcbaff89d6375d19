/*
 * Wraps Touchable with the role, selection state and tab index of a tab; these follow the spread,
 * so callers cannot replace them.
 */
import { isBrowser } from "@/services/platform/platform";
import { getRovingTabIndex } from "../getRovingTabIndex";
import { Touchable, type TouchableProps } from "../Touchable";

interface TabProps extends TouchableProps {
  /**
   * In the browser an unchosen tab states false; on phones the attribute is left out.
   */
  isSelected: boolean;
}

/** The chosen tab takes no presses. */
export const Tab = ({ isSelected, disabled, ...props }: TabProps) => (
  <Touchable
    {...props}
    accessibilityRole="tab"
    aria-selected={isSelected || (isBrowser ? false : undefined)}
    disabled={isSelected || disabled}
    tabIndex={getRovingTabIndex(isSelected)}
  />
);

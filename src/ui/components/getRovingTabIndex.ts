import { isBrowser } from "@/services/platform/platform";

/**
 * For controls of which the Tab key reaches one, and the arrow keys the others. Android would take no
 * clicks of a keyboard or switch for the others: React Native makes them views that can't be clicked.
 */
export const getRovingTabIndex = (isTabStop: boolean) => (isTabStop || !isBrowser ? 0 : -1);

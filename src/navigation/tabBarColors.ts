/**
 * Shares one opaque grey, as a hex string, for unselected tabs.
 */
export const INACTIVE_TAB_COLOR = "#6F6B64";

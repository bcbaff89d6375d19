/**
 * `loadFonts` registers the icon font under this name; styles must use the same.
 */
export const ICON_FONT_FAMILY = "icomoon-new-updated";

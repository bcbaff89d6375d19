/** The browser's sheet lies above the page and needs no place in it. */
export const ActionSheetHost = () => null;

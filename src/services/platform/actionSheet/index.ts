export type { ActionSheet } from "./ActionSheet";
export { ActionSheetHost } from "./ActionSheetHost";
export { useActionSheet } from "./useActionSheet";

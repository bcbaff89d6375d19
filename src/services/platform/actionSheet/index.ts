export type { ActionSheet } from "./ActionSheet";
export { ActionSheetProvider } from "./ActionSheetProvider";
export { useActionSheet } from "./useActionSheet";

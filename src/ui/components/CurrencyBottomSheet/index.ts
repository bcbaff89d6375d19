export { CurrencyBottomSheet } from "./CurrencyBottomSheet";
export { CurrencyBottomSheetContent } from "./CurrencyBottomSheetContent";

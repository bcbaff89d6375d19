export { CurrencyBottomSheet } from "./CurrencyBottomSheet";

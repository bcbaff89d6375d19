export { AppFullWindowOverlay } from "./AppFullWindowOverlay";
export {
  type BottomSheetHandle,
  BottomSheetWithChildren,
  type BottomSheetWithChildrenProps,
} from "./BottomSheetWithChildren";
export {
  CustomBottomSheetFlatList,
  type CustomBottomSheetFlatListProps,
} from "./CustomBottomSheetFlatList";

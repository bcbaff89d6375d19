export {
  type BottomSheetHandle,
  BottomSheetWithChildren,
  type BottomSheetWithChildrenProps,
} from "./BottomSheetWithChildren";
export { CustomBottomSheetFlatList } from "./CustomBottomSheetFlatList";

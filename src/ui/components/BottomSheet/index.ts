export {
  type BottomSheetHandle,
  BottomSheetWithChildren,
  type BottomSheetWithChildrenProps,
} from "./BottomSheetWithChildren";
export { CustomBottomSheetFlatList } from "./CustomBottomSheetFlatList";
export { SheetHost } from "./SheetHost";

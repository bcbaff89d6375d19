import type { SectionListRenderItemInfo } from "react-native";
import { Item, type ItemProps } from "../Item";

/** Draws an entry of a list with sections as a row. */
export const SectionListItem = ({ item, index }: SectionListRenderItemInfo<ItemProps>) => (
  <Item {...item} index={index} />
);

import { Item, type ItemProps } from "../Item";

interface Entry {
  item: ItemProps;
  index: number;
}

/** Draws an entry of a list as a row. */
export const ListItem = ({ item, index }: Entry) => <Item {...item} index={index} />;

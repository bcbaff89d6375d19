/*
 * Wraps SectionList so that sections with a title and an array of item props are enough to get
 * titled groups of rows. A caller can replace the row, the title and the separator one by one.
 */
import { SectionList, type SectionListProps, type SectionListRenderItemInfo } from "react-native";
import { Item, type ItemProps } from "../Item";
import { Separator } from "../Separator";
import { Text } from "../Text";

interface Titled {
  title: string;
}

type ListWithSectionsProps<Entry> = SectionListProps<Entry, Titled>;

const renderTitle = ({ section }: { section: Titled }) => <Text>{section.title}</Text>;

/** Draws an entry of a list with sections as a row. */
const SectionListItem = ({ item, index }: SectionListRenderItemInfo<ItemProps>) => (
  <Item {...item} index={index} />
);

/**
 * The cast hides from the compiler that the default row reads an entry as ItemProps, so entries of
 * another shape need a renderItem of their own.
 */
export const ListWithSections = <Entry = ItemProps>({
  renderItem = SectionListItem as unknown as ListWithSectionsProps<Entry>["renderItem"],
  renderSectionHeader = renderTitle,
  ItemSeparatorComponent = Separator,
  ...props
}: ListWithSectionsProps<Entry>) => (
  <SectionList<Entry, Titled>
    {...props}
    renderItem={renderItem}
    renderSectionHeader={renderSectionHeader}
    ItemSeparatorComponent={ItemSeparatorComponent}
  />
);

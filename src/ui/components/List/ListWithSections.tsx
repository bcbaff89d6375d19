import { SectionList, type SectionListProps } from "react-native";
import type { ItemProps } from "../Item";
import { Separator } from "../Separator";
import { Text } from "../Text";
import { SectionListItem } from "./SectionListItem";

interface Titled {
  title: string;
}

type ListWithSectionsProps<Entry> = SectionListProps<Entry, Titled>;

const renderTitle = ({ section }: { section: Titled }) => <Text>{section.title}</Text>;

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

/*
 * Wraps FlatList so that a plain array of item props is enough to get rows with inset separators.
 * While the skeleton is on, placeholder rows replace the data. The order of the spreads in List
 * decides who wins: the caller's props come first, then the defaults, and the skeleton's props
 * last.
 */
import type { ReactElement, Ref } from "react";
import { FlatList, type FlatListProps, type ListRenderItem, StyleSheet } from "react-native";
import { isBrowser } from "@/services/platform/platform";
import { Tokens } from "@/ui/design-system/tokens";
import type { ItemProps } from "../Item";
import { Separator } from "../Separator";
import { ListItem } from "./ListItem";

interface ListSkeleton {
  showSkeleton?: boolean;
  renderSkeletonItem?: (index: number) => ReactElement | null;
  skeletonItemCount?: number;
}

interface ListProps<Entry> extends Omit<FlatListProps<Entry>, "renderItem"> {
  ref?: Ref<FlatList<Entry>>;
  /** Draws each entry as an `Item` when absent. */
  renderItem?: ListRenderItem<Entry>;
  /** Rows shown in place of the data while it loads. */
  skeleton?: ListSkeleton;
}

const styles = StyleSheet.create({ separator: { marginHorizontal: Tokens.spacing.gapL } });

/**
 * Stands outside List to stay the same component between renders; a new one each time would mount
 * every separator again.
 */
const InsetSeparator = () => <Separator style={styles.separator} />;

/**
 * With a count of 4 the list gets four empty objects with the keys skeleton-0 to skeleton-3.
 * Without a count it gets no rows.
 */
const getSkeletonProps = ({ renderSkeletonItem, skeletonItemCount = 0 }: ListSkeleton) => {
  if (!renderSkeletonItem) {
    throw new Error("renderSkeletonItem is required when showSkeleton is true in List");
  }
  return {
    data: Array.from({ length: skeletonItemCount }, () => ({})),
    renderItem: ({ index }: { index: number }) => renderSkeletonItem(index),
    // Replaces the caller's keyExtractor, which may read fields that an empty placeholder doesn't
    // have.
    keyExtractor: (_entry: object, index: number) => `skeleton-${index}`,
  };
};

export const List = <Entry extends object = ItemProps>({
  renderItem = ListItem as unknown as ListRenderItem<Entry>,
  ItemSeparatorComponent = InsetSeparator,
  skeleton,
  scrollEnabled,
  ...props
}: ListProps<Entry>) => (
  <FlatList<Entry>
    {...props}
    // A browser that is told so keeps fingers on the list from scrolling the page, too.
    scrollEnabled={isBrowser || scrollEnabled}
    renderItem={renderItem}
    ItemSeparatorComponent={ItemSeparatorComponent}
    {...(skeleton?.showSkeleton && (getSkeletonProps(skeleton) as object))}
  />
);

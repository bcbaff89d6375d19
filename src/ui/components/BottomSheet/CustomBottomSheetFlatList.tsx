/*
 * Wraps the sheet library's list with the app's title, separators, footer spacing and distances
 * from the edges. The theme's side gap and the bottom safe area are read together; the inset
 * serves both as padding below the entries and to decide whether the footer needs a `Spacer`.
 * Remaining props go straight to the library's list and win over what is set here.
 */
import { BottomSheetFlatList } from "@gorhom/bottom-sheet";
import { type ComponentProps, type ComponentType, type ReactElement, useMemo } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { ListSeparator } from "../Separator";
import { Text } from "../Text";
import { composeSheetFooter, type SheetFooter } from "./composeSheetFooter";

export interface CustomBottomSheetFlatListProps<Entry>
  extends Omit<
    ComponentProps<typeof BottomSheetFlatList<Entry>>,
    "data" | "ListFooterComponent" | "ListHeaderComponent"
  > {
  /**
   * Left out, it counts as an empty list, so the header and footer are still drawn.
   */
  data?: readonly Entry[];
  header?: string;
  ListHeaderComponent?: ReactElement | ComponentType;
  ListFooterComponent?: SheetFooter;
  horizontalPadding?: boolean;
  seperatorStyle?: StyleProp<ViewStyle>;
}

const getDistances = ({ spacing: { gapL }, safeAreaInsets: { bottom } }: StyleContext) => ({
  gapL,
  bottom,
});

/** The list inside a bottom sheet: scrolling it and dragging the sheet work together. */
export const CustomBottomSheetFlatList = <Entry,>({
  data = [],
  header,
  ListHeaderComponent,
  ListFooterComponent,
  horizontalPadding = false,
  seperatorStyle,
  ...props
}: CustomBottomSheetFlatListProps<Entry>) => {
  // Both would fill the same place, so the mistake fails at once instead of one of them silently
  // disappearing. An empty `header` counts as none, and having neither is allowed.
  if (header && ListHeaderComponent) {
    throw new Error("You cannot use header and ListHeaderComponent at the same time");
  }

  const { gapL, bottom } = useThemeAwareObject(getDistances);
  const hasBottomInset = bottom > 0;
  // Keeps the same footer element between renders as long as the given footer and the presence of
  // an inset stay the same. Callers who create a new element or component each time lose this.
  const footer = useMemo(
    () => composeSheetFooter(ListFooterComponent, hasBottomInset),
    [ListFooterComponent, hasBottomInset],
  );

  // As `props` are spread last, a caller's `contentContainerStyle` replaces both paddings,
  // including the one for the bottom inset.
  return (
    <BottomSheetFlatList
      data={data}
      ListHeaderComponent={
        ListHeaderComponent ??
        (header ? (
          <Text center role="heading" {...textLooks.title}>
            {header}
          </Text>
        ) : undefined)
      }
      ListFooterComponent={footer ?? undefined}
      ItemSeparatorComponent={<ListSeparator style={seperatorStyle} />}
      contentContainerStyle={{
        paddingHorizontal: horizontalPadding ? gapL : 0,
        paddingBottom: bottom,
      }}
      {...props}
    />
  );
};

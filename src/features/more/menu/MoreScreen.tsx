/*
 * Draws the More tab as a sectioned list with the social links as its footer, and keeps the
 * currency sheet mounted beside it. The rows come from useMenuSections with their handlers built
 * in, so this screen only adds what the list knows: test identifier, place and total. The currency
 * row reaches the sheet through a callback over a ref.
 */
import { useCallback, useRef } from "react";
import { SectionList, StyleSheet } from "react-native";
import { TabScreen } from "@/navigation/routeNames";
import type { BottomSheetHandle } from "@/ui/components/BottomSheet";
import { CurrencyBottomSheet } from "@/ui/components/CurrencyBottomSheet";
import { ListItemComponent } from "@/ui/components/ListItemComponent";
import { Separator } from "@/ui/components/Separator";
import { Spacer } from "@/ui/components/Spacer";
import { tID } from "@/ui/design-system/testIdentifiers";
import { getScrollableTabScreenOptions } from "@/ui/navigation/getScrollableTabScreenOptions";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { SocialLinks } from "./SocialLinks";
import { useMenuSections } from "./useMenuSections";

/** More rows than the menu has: it is short enough to be drawn at once. */
const ROWS_AT_ONCE = 25;

/**
 * Both parts grow, so in a menu shorter than the screen the footer fills the rest and its links
 * sit at the bottom.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  footer: { flexGrow: 1, justifyContent: "flex-end" },
});

export const MoreScreen = () => {
  const navigation = useAppNavigation();
  const currencySheet = useRef<BottomSheetHandle>(null);
  // The callback has to keep its identity, since the sections are memoised on it; a new one per
  // render would rebuild all rows. It reads the ref when pressed, by which time the sheet is
  // mounted.
  const sections = useMenuSections(useCallback(() => currencySheet.current?.present(), []));

  // The key is taken out of the row before the spread because React would treat it as its own key
  // and not pass it on; it becomes the test identifier.
  return (
    <>
      <SectionList
        {...getScrollableTabScreenOptions(navigation)}
        sections={sections}
        renderItem={({ item: { key, ...row }, index, section }) => (
          <ListItemComponent
            {...row}
            testID={tID(key)}
            index={index + 1}
            total={section.data.length}
          />
        )}
        renderSectionFooter={() => <Spacer />}
        ItemSeparatorComponent={Separator}
        ListFooterComponent={SocialLinks}
        ListFooterComponentStyle={styles.footer}
        contentContainerStyle={styles.content}
        initialNumToRender={ROWS_AT_ONCE}
        testID={tID(`tab_screen_${TabScreen.MORE}`)}
      />
      <CurrencyBottomSheet ref={currencySheet} />
    </>
  );
};

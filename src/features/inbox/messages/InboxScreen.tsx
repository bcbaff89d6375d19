/*
 * Shows the stored inbox entries as a list with their number above it. The entries come from the
 * store through a selector; pulling the list down loads them again, and the drawing follows the
 * store, not the result of the load. Pressing a row opens the message's page with the entry itself
 * as parameter. Deleting a row first dispatches the deletion and then runs the same refresh as the
 * pull.
 */
import { useCallback, useRef } from "react";
import { useTranslation } from "react-i18next";
import { FlatList, StyleSheet } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { useRefreshing } from "@/common/hooks/useRefreshing";
import { ModalScreen, TabScreen } from "@/navigation/routeNames";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { createContainerStyles } from "@/ui/components/Container";
import { PullToRefresh } from "@/ui/components/PullToRefresh";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { tID } from "@/ui/design-system/testIdentifiers";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { textLooks } from "@/ui/design-system/typography";
import { getScrollableTabScreenOptions } from "@/ui/navigation/getScrollableTabScreenOptions";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { useCustomScrollToTopOnTabPress } from "@/ui/navigation/useCustomScrollToTopOnTabPress";
import type { InboxEntry } from "../InboxEntry";
import { deleteInboxMessage } from "../inboxActions";
import { loadInboxMessages } from "../loadInboxMessages";
import { selectInboxMessages } from "../selectInboxMessages";
import { InboxRow } from "./InboxRow";

/**
 * The list draws this many rows in its first pass and adds the others afterwards.
 */
const ROWS_AT_FIRST = 5;

/**
 * Stands after the container's style in contentContainerStyle, so this flex wins over one set
 * there.
 */
const styles = StyleSheet.create({ content: { flex: 0 } });

/** The Inbox tab: the messages that aren't hidden, newest first. */
export const InboxScreen = () => {
  const { t } = useTranslation();
  const containerStyles = useThemeAwareObject(createContainerStyles);
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const entries = useAppSelector(selectInboxMessages);
  // Without unwrap the dispatch would resolve even for a failed load, and useRefreshing couldn't
  // tell it from a good one.
  const { isRefreshing, refresh } = useRefreshing(
    () => dispatch(loadInboxMessages()).unwrap(),
    false,
  );
  // Shared by the list, which fills it, and the hook that scrolls to the top when the tab is
  // pressed.
  const list = useRef<FlatList<InboxEntry>>(null);
  const { onScroll } = useCustomScrollToTopOnTabPress(list);

  // InboxRow is memoised and compares its props, so this function and the next must keep their
  // identity between drawings. An inline function here would make every row draw again each time.
  const open = useCallback(
    (entry: InboxEntry) => navigation.navigate(ModalScreen.InboxMessage, { entry }),
    [navigation],
  );
  const hide = useCallback(
    async ({ id }: InboxEntry) => {
      // The reload has to wait for this; started side by side, it could still bring back the list
      // from before the deletion.
      await dispatch(deleteInboxMessage(id));
      await refresh();
    },
    [dispatch, refresh],
  );

  return (
    // Without it nobody could drag a row on a phone.
    <GestureHandlerRootView>
      <FlatList
        {...getScrollableTabScreenOptions(navigation, onScroll)}
        ref={list}
        data={entries}
        // With the position in it, each new message would draw all rows anew and lose the keyboard's place.
        keyExtractor={({ id }) => `entry-${id}`}
        renderItem={({ item }) => <InboxRow entry={item} onOpen={open} onHide={hide} />}
        initialNumToRender={ROWS_AT_FIRST}
        ItemSeparatorComponent={Spacer}
        ListHeaderComponent={
          <Text center {...textLooks.heading} spacing="gapL">
            {t("general:inbox_msg_count", { count: entries.length })}
          </Text>
        }
        refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}
        contentContainerStyle={[containerStyles.container, styles.content]}
        testID={tID(`tab_screen_${TabScreen.INBOX}`)}
      />
    </GestureHandlerRootView>
  );
};

/*
 * Draws one message as a page of its own: icon, title and time in a header, then the text and, if
 * there is one, a button for the link. The entry comes with the route's params rather than from
 * the store, so later changes in the store don't alter the page. useEntryContent prepares the
 * texts just as it does for the rows of the list. Once drawn, the page dispatches the action that
 * marks the message as read.
 */
import { useEffect, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { ModalScreen } from "@/navigation/routeNames";
import { ButtonName } from "@/services/platform/analytics";
import { useAppDispatch } from "@/state/hooks";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { Container } from "@/ui/components/Container";
import { Separator } from "@/ui/components/Separator";
import { Text } from "@/ui/components/Text";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS, textLooks } from "@/ui/design-system/typography";
import { createFormPageStyles } from "@/ui/forms/createFormPageStyles";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { setInboxMessageAsRead } from "../inboxActions";
import { InboxItemIcon } from "./InboxItemIcon";
import { useEntryContent } from "./useEntryContent";

interface InboxMessageModalProps {
  route: AppRoute<typeof ModalScreen.InboxMessage>;
}

const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    header: { flexDirection: "row", alignItems: "center", gap: spacing.gapL },
    texts: { flex: 1 },
  });

/** A message in full, as it was when it was opened. Opening it marks it read. */
export const InboxMessageModal = ({ route }: InboxMessageModalProps) => {
  const { entry } = route.params;
  const styles = useThemeAwareObject(createStyles);
  const pageStyles = useThemeAwareObject(createFormPageStyles);
  const dispatch = useAppDispatch();
  // The link is undefined when the entry has no address or one that isn't allowed, and then the
  // button is left out.
  const { title, message, time, link } = useEntryContent(entry);
  // Holds the entry of the first drawing, so the effect below needn't depend on the entry and
  // doesn't run again when the params change.
  const openedEntry = useRef(entry);

  useEffect(() => {
    const { id, read } = openedEntry.current;
    // An entry that was already read when opened causes no dispatch. The page doesn't wait for the
    // outcome.
    if (!read) void dispatch(setInboxMessageAsRead(id));
  }, [dispatch]);

  return (
    <Container style={pageStyles.page}>
      <ScrollView contentContainerStyle={[pageStyles.content, pageStyles.fields]}>
        <View style={styles.header}>
          <InboxItemIcon type={entry.type} />
          <View style={styles.texts}>
            <Text accessibilityRole="header" {...textLooks.title} numberOfLines={2}>
              {title}
            </Text>
            <Text
              categoryIOS={TextCategoryIOS.Caption1Regular}
              categoryAndroid={TextCategoryAndroid.LabelLarge}
            >
              {time}
            </Text>
          </View>
        </View>
        <Separator />
        <Text>{message}</Text>
        {link && (
          <ButtonWithClickLogging
            name={ButtonName.INBOX_OPEN_LINK}
            label={link.label}
            onPress={link.open}
          />
        )}
      </ScrollView>
    </Container>
  );
};

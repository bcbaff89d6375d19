/*
 * Lays out an information step and hands its buttons to the navigator instead of drawing them
 * itself. The hints are first freed of duplicates and then drawn under the title, those with a
 * text to copy before the plain ones. The buttons, their animation and the header travel through
 * navigation options, which two layout effects set before the screen is painted.
 */
import { type ComponentProps, type ReactNode, useLayoutEffect } from "react";
import { StyleSheet } from "react-native";
import { AlertInfo } from "@/ui/components/AlertInfo";
import { BulletPointList } from "@/ui/components/BulletPointList";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import {
  type StickyBottomNavigationOptions,
  useStickyBottomNavigation,
} from "@/ui/navigation/stickyBottom";
import { AlertInfoHint } from "./AlertInfoHint";
import { ClipboardButton } from "./ClipboardButton";

export interface HintMessage {
  message: string;
}

export interface HintMessageWithClipboardText extends HintMessage {
  clipboardText: string;
}

interface AlertInfoModalProps
  extends Pick<
    ComponentProps<typeof AlertInfo>,
    "top" | "title" | "subtitle" | "titleRef" | "style"
  > {
  hintMessages?: readonly HintMessage[];
  /** The look of several messages, which stand in a list. */
  hintMessageTextCategoryIOS?: TextCategoryIOS;
  hintMessageTextCategoryAndroid?: TextCategoryAndroid;
  hintMessagesWithClipboardText?: readonly HintMessageWithClipboardText[];
  stickyBottom?: ReactNode;
  stickyBottomAnimationType?: StickyBottomNavigationOptions["bottomAnimationType"];
  headerShown?: boolean;
}

const styles = StyleSheet.create({
  hint: { alignSelf: "stretch" },
  borderless: { borderTopWidth: 0 },
});

/**
 * Stands outside the component, so the theme hook gets the same function on each render.
 */
const clearStatusBar = ({ safeAreaInsets }: StyleContext) => ({ paddingTop: safeAreaInsets.top });

/** A step that tells something: a picture, a title, hints below it and buttons at the bottom. */
export const AlertInfoModal = ({
  hintMessages = [],
  hintMessageTextCategoryIOS = TextCategoryIOS.BodyRegular,
  hintMessageTextCategoryAndroid = TextCategoryAndroid.BodyLarge,
  hintMessagesWithClipboardText = [],
  stickyBottom,
  stickyBottomAnimationType,
  headerShown = false,
  style,
  ...info
}: AlertInfoModalProps) => {
  const belowStatusBar = useThemeAwareObject(clearStatusBar);
  const navigation = useStickyBottomNavigation();
  // Different reasons may have the same text.
  const messages = [...new Set(hintMessages.map(({ message }) => message))];
  // Message and text together form the key, which also serves as the React key. The same message
  // with "ABC" and "DEF" gives two boxes, while "ABC" twice gives one.
  const copyableHints = new Map(
    hintMessagesWithClipboardText.map((hint) => [`${hint.message} ${hint.clipboardText}`, hint]),
  );

  // Only once: a scroll view around this may draw the line while content lies below it.
  useLayoutEffect(
    () => navigation.setOptions({ bottomContainerStyle: styles.borderless }),
    [navigation],
  );

  // An element written inline by the caller is new on each of its renders, so this effect then
  // runs again and the buttons stay up to date. Passing undefined takes an earlier bottom away.
  useLayoutEffect(() => {
    navigation.setOptions({
      bottom: stickyBottom ? () => stickyBottom : undefined,
      bottomAnimationType: stickyBottomAnimationType,
      headerShown,
    });
  }, [navigation, stickyBottom, stickyBottomAnimationType, headerShown]);

  // One distinct message stands as plain text, two or more become a list: "A", "A" is drawn as
  // text, "A", "B" as bullets. The top inset is added only without a header, when nothing else
  // keeps the picture off the status bar.
  return (
    <AlertInfo {...info} centerText style={[!headerShown && belowStatusBar, style]}>
      {[...copyableHints].map(([key, { message, clipboardText }]) => (
        <AlertInfoHint key={key} message={message} style={styles.hint}>
          <ClipboardButton text={clipboardText} />
        </AlertInfoHint>
      ))}
      {messages.length === 1 && <AlertInfoHint message={messages[0]} style={styles.hint} />}
      {messages.length > 1 && (
        <AlertInfoHint style={styles.hint}>
          <BulletPointList
            items={messages}
            categoryIOS={hintMessageTextCategoryIOS}
            categoryAndroid={hintMessageTextCategoryAndroid}
          />
        </AlertInfoHint>
      )}
    </AlertInfo>
  );
};

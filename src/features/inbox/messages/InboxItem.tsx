import { StyleSheet, View } from "react-native";
import { Card, type CardProps } from "@/ui/components/Card";
import { Separator } from "@/ui/components/Separator";
import { Text } from "@/ui/components/Text";
import { Touchable } from "@/ui/components/Touchable";
import { usePressOnce } from "@/ui/components/usePressOnce";
import { ACTIVE_OPACITY } from "@/ui/design-system/pressable";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { Primitives } from "@/ui/design-system/tokens";
import { TextCategoryAndroid, TextCategoryIOS, textLooks } from "@/ui/design-system/typography";
import type { InboxEntry } from "../InboxEntry";
import { InboxItemIcon } from "./InboxItemIcon";
import type { useEntryContent } from "./useEntryContent";

interface InboxItemProps extends Pick<CardProps, "accessibilityActions" | "onAccessibilityAction"> {
  entry: InboxEntry;
  content: ReturnType<typeof useEntryContent>;
  onPress: () => void;
}

const createStyles = ({ spacing }: StyleContext) =>
  StyleSheet.create({
    unread: { backgroundColor: Primitives.color.brand.brand1 },
    time: { textAlign: "right" },
    row: {
      flexDirection: "row",
      alignItems: "center",
      gap: spacing.gapL,
      marginTop: spacing.gapXs,
    },
    texts: { flex: 1 },
    separator: { marginTop: spacing.gapL },
    // Takes the card's inner space below the line, so that all of it can be pressed.
    link: {
      alignItems: "center",
      marginHorizontal: -spacing.gapL,
      marginBottom: -spacing.gapL,
      padding: spacing.gapL,
    },
    pressed: { opacity: ACTIVE_OPACITY },
  });

/** The card of one message. */
export const InboxItem = ({ entry, content, ...cardProps }: InboxItemProps) => {
  const styles = useThemeAwareObject(createStyles);
  const { title, message, time, link } = content;
  const openLink = usePressOnce(link?.open);

  return (
    <Card {...cardProps} style={!entry.read && styles.unread}>
      <Text
        categoryIOS={TextCategoryIOS.Caption1Regular}
        categoryAndroid={TextCategoryAndroid.LabelLarge}
        style={styles.time}
      >
        {time}
      </Text>
      <View style={styles.row}>
        <InboxItemIcon type={entry.type} />
        <View style={styles.texts}>
          <Text {...textLooks.heading}>{title}</Text>
          <Text numberOfLines={2}>{message}</Text>
        </View>
      </View>
      {link && (
        <>
          <Separator card style={styles.separator} />
          <Touchable
            accessibilityRole="button"
            onPress={openLink}
            style={({ pressed }) => [styles.link, pressed && styles.pressed]}
          >
            <Text
              categoryIOS={TextCategoryIOS.SubheadlineBold}
              categoryAndroid={TextCategoryAndroid.TitleMedium}
            >
              {link.label}
            </Text>
          </Touchable>
        </>
      )}
    </Card>
  );
};

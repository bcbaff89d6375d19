/*
 * Draws the text of an alert, with a pressable link in it if a linked text is given. The message
 * is cut around the first place where that text is followed by a space, and the link is nested
 * between the halves, so that all of it wraps as one paragraph.
 */
import { Text } from "@/ui/components/Text";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";

interface AlertMessageProps {
  message: string;
  linkedText?: string;
  onLinkPress: () => void;
}

const MOST_LINES = 15;

/** A link that the message doesn't contain as a word of its own comes after it. */
const splitAtLink = (message: string, linkedText: string) => {
  const start = message.indexOf(`${linkedText} `);
  // "Read terms now" with "terms" gives a start of 5 and the halves "Read " and " now".
  return start < 0
    ? [`${message} `, ""]
    : [message.slice(0, start), message.slice(start + linkedText.length)];
};

export const AlertMessage = ({ message, linkedText, onLinkPress }: AlertMessageProps) => {
  if (!linkedText) return <Text numberOfLines={MOST_LINES}>{message}</Text>;

  const [before, after] = splitAtLink(message, linkedText);
  return (
    <Text>
      {before}
      <Text
        role="link"
        categoryIOS={TextCategoryIOS.BodyRegular}
        categoryAndroid={TextCategoryAndroid.BodyMedium}
        style={{ textDecorationLine: "underline" }}
        onPress={onLinkPress}
      >
        {linkedText}
      </Text>
      {after}
    </Text>
  );
};

/*
 * Shows a centred picture above a text, as siblings in a fragment, so the gap between them is up
 * to the parent's layout.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "@/ui/components/Text";
import { textLooks } from "@/ui/design-system/typography";

interface FormIntroProps {
  /**
   * Hidden from screen readers, so the text has to say whatever matters in it.
   */
  picture: ReactNode;
  text: string;
  testID?: string;
}

const styles = StyleSheet.create({ picture: { alignItems: "center" } });

/** What a form over the purchase asks for. */
export const FormIntro = ({ picture, text, testID }: FormIntroProps) => (
  <>
    <View style={styles.picture} aria-hidden>
      {picture}
    </View>
    <Text {...textLooks.body} status="secondary" testID={testID}>
      {text}
    </Text>
  </>
);

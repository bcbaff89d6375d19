/*
 * Shows a spinner in the middle of the space it is given, with an optional message below it.
 */
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useTheme } from "@/ui/design-system/theme";
import { TextCategoryAndroid, TextCategoryIOS } from "@/ui/design-system/typography";
import { Spacer } from "./Spacer";
import { Text } from "./Text";

/**
 * With flex: 1 the box takes the room its parent has left, so the parent needs a height for the
 * spinner to be centred in.
 */
const styles = StyleSheet.create({
  box: { flex: 1, alignItems: "center", justifyContent: "center" },
});

/**
 * The message also names the spinner for the screen reader; without one the spinner has no label.
 * An empty message draws neither text nor spacer.
 */
export const LoadingIndicator = ({ message }: { message?: string }) => {
  const { theme } = useTheme();

  return (
    <View style={styles.box}>
      <ActivityIndicator
        color={theme.colors.content.primary}
        testID="loadingindicator_spinner"
        aria-label={message}
      />
      {message ? (
        <>
          <Spacer />
          <Text
            categoryIOS={TextCategoryIOS.BodyRegular}
            categoryAndroid={TextCategoryAndroid.BodyRegular}
            status="secondary"
            center
            testID="loadingindicator_message"
          >
            {message}
          </Text>
        </>
      ) : null}
    </View>
  );
};

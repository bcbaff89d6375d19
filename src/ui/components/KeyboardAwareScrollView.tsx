import { HeaderHeightContext } from "@react-navigation/elements";
import { type ComponentProps, useContext } from "react";
import { KeyboardAvoidingView, ScrollView, StyleSheet, type ViewStyle } from "react-native";
import { isAndroid, isBrowser } from "@/services/platform/platform";

const styles = StyleSheet.create({ fill: { flex: 1 } });

/** Room below the focused field for what is wrong with it. */
const roomBelowField = (isBrowser ? { scrollPaddingBottom: 64 } : {}) as ViewStyle;

/** For forms: the field that has the focus stays above the keyboard. */
export const KeyboardAwareScrollView = (props: ComponentProps<typeof ScrollView>) => {
  const headerHeight = useContext(HeaderHeightContext);

  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={isAndroid}
      keyboardVerticalOffset={headerHeight}
      style={styles.fill}
    >
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        {...props}
        style={[roomBelowField, props.style]}
      />
    </KeyboardAvoidingView>
  );
};

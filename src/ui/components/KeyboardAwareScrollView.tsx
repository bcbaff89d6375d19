import { HeaderHeightContext } from "@react-navigation/elements";
import { type ComponentProps, useContext } from "react";
import { KeyboardAvoidingView, ScrollView, StyleSheet } from "react-native";
import { isAndroid } from "@/services/platform/platform";

const styles = StyleSheet.create({ fill: { flex: 1 } });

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
      />
    </KeyboardAvoidingView>
  );
};

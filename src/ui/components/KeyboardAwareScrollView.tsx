import { HeaderHeightContext } from "@react-navigation/elements";
import { type ComponentProps, createContext, useCallback, useContext } from "react";
import { type HostInstance, KeyboardAvoidingView, ScrollView, StyleSheet } from "react-native";
import { useCombinedRefs } from "@/common/hooks/useCombinedRefs";
import { isAndroid } from "@/services/platform/platform";
import { useRoomBelowField } from "./useRoomBelowField";

const styles = StyleSheet.create({ fill: { flex: 1 } });

/** Brings a field to the top, wherever in the form it stands. */
export const ScrollToFieldContext = createContext((_field: HostInstance) => {});

/** For forms: the field that has the focus stays above the keyboard, with room for what is wrong with it. */
export const KeyboardAwareScrollView = ({
  ref,
  children,
  ...props
}: ComponentProps<typeof ScrollView>) => {
  const headerHeight = useContext(HeaderHeightContext);
  const scrollView = useCombinedRefs(ref);
  const roomBelowField = useRoomBelowField(scrollView);

  const scrollToField = useCallback(
    (field: HostInstance) => {
      const content = scrollView.current?.getInnerViewRef();
      if (!content) return;
      field.measureLayout(content, (_left, top) =>
        // At once: a form still on its way would stop where the field's focus finds enough room.
        scrollView.current?.scrollTo({ y: top, animated: false }),
      );
    },
    [scrollView],
  );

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
        {...roomBelowField}
        {...props}
        ref={scrollView}
      >
        <ScrollToFieldContext value={scrollToField}>{children}</ScrollToFieldContext>
      </ScrollView>
    </KeyboardAvoidingView>
  );
};

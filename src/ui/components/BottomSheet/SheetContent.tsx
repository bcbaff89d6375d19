import { SCROLLABLE_TYPE, useBottomSheetInternal } from "@gorhom/bottom-sheet";
import { type PropsWithChildren, useState } from "react";
import { type LayoutChangeEvent, StyleSheet, View } from "react-native";
import { useAnimatedReaction } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

const styles = StyleSheet.create({ bounded: { flexGrow: 1, flexShrink: 1, minHeight: 0 } });

/** Tells the sheet how high its content is, unless that is one of the sheet's own lists, which do so themselves. */
export const SheetContent = ({ children }: PropsWithChildren) => {
  const { animatedScrollableState, animatedLayoutState, enableDynamicSizing } =
    useBottomSheetInternal();
  const [hasList, setHasList] = useState(false);

  useAnimatedReaction(
    () => animatedScrollableState.value.type > SCROLLABLE_TYPE.VIEW,
    (isList, wasList) => {
      if (isList !== Boolean(wasList)) scheduleOnRN(setHasList, isList);
    },
  );

  const setContentHeight = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height: contentHeight } = nativeEvent.layout;
    // The sheet's other heights may still be on their way, so they aren't written here.
    animatedLayoutState.modify((state) => {
      "worklet";
      state.contentHeight = contentHeight;
      return state;
    });
  };

  return (
    <View
      onLayout={hasList || !enableDynamicSizing ? undefined : setContentHeight}
      style={(hasList || !enableDynamicSizing) && styles.bounded}
    >
      {children}
    </View>
  );
};

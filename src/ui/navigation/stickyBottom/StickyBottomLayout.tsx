import type { ParamListBase, StackNavigationState } from "@react-navigation/native";
import { type ReactNode, useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { StackNavigationBottom } from "./StackNavigationBottom";
import {
  type BottomInsets,
  NO_BOTTOM_INSETS,
  StackNavigationBottomContextProvider,
  type StackNavigationBottomContextValue,
} from "./StackNavigationBottomContext";
import type { StickyBottomNavigationOptions } from "./StickyBottomNavigationOptions";

const styles = StyleSheet.create({ fill: { flex: 1 } });

interface StickyBottomLayoutProps {
  state: StackNavigationState<ParamListBase>;
  descriptors: Record<string, { options: StickyBottomNavigationOptions }>;
  children: ReactNode;
}

const useStackNavigationBottomContextValue = (): StackNavigationBottomContextValue => {
  const [bottomInsets, setBottomInsets] = useState<BottomInsets>(NO_BOTTOM_INSETS);
  return useMemo(() => ({ bottomInsets, setBottomInsets }), [bottomInsets]);
};

/** Lays the bottom area of the top screen over the stack. */
export const StickyBottomLayout = ({ state, descriptors, children }: StickyBottomLayoutProps) => {
  const focusedRoute = state.routes[state.index];
  const options = focusedRoute && descriptors[focusedRoute.key]?.options;

  return (
    <StackNavigationBottomContextProvider value={useStackNavigationBottomContextValue()}>
      <View style={styles.fill}>
        {children}
        <StackNavigationBottom
          stepKey={focusedRoute?.key}
          style={options?.bottomContainerStyle}
          animationType={options?.bottomAnimationType}
        >
          {options?.bottom?.()}
        </StackNavigationBottom>
      </View>
    </StackNavigationBottomContextProvider>
  );
};

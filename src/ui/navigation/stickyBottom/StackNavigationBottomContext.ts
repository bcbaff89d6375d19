import { createContext, useContext } from "react";

export interface BottomInsets {
  /** The height of the area at the bottom. */
  bottomMargin: number;
  /** What a scroll view leaves free under its content. */
  bottomPadding: number;
}

export interface StackNavigationBottomContextValue {
  bottomInsets: BottomInsets;
  setBottomInsets: (insets: BottomInsets) => void;
}

export const NO_BOTTOM_INSETS: BottomInsets = { bottomMargin: 0, bottomPadding: 0 };

const StackNavigationBottomContext = createContext<StackNavigationBottomContextValue>({
  bottomInsets: NO_BOTTOM_INSETS,
  setBottomInsets: () => {},
});

export const StackNavigationBottomContextProvider = StackNavigationBottomContext.Provider;

/** The space that the nearest sticky-bottom stack takes at the bottom. */
export const useStackNavigationBottomContext = () => useContext(StackNavigationBottomContext);

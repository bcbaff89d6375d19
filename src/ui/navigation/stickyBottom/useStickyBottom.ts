import { type ReactNode, useLayoutEffect } from "react";
import { useStickyBottomNavigation } from "./useStickyBottomNavigation";

/** Keeps the area at the bottom showing what the calling screen has drawn last; nothing closes it. */
export const useStickyBottom = (content: ReactNode) => {
  const navigation = useStickyBottomNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({ bottom: content ? () => content : undefined });
  });
};

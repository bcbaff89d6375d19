import { type ComponentRef, useRef } from "react";
import type { LayoutChangeEvent, ScrollView } from "react-native";

/** Brings the first wrong field of a long form back into view, as its button stands far below. */
export const useFieldPositions = () => {
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  const positions = useRef(new Map<string, number>());

  return {
    scrollView,
    /** For a view around the field that lies directly in the scrolled content. */
    trackPosition:
      (name: string) =>
      ({ nativeEvent }: LayoutChangeEvent) => {
        positions.current.set(name, nativeEvent.layout.y);
      },
    scrollToFirst: (names: readonly string[]) => {
      const found = names.flatMap((name) => positions.current.get(name) ?? []);
      if (found.length > 0) scrollView.current?.scrollTo({ y: Math.min(...found) });
    },
  };
};

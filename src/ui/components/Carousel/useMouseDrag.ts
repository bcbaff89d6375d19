import type { RefObject } from "react";
import type { FlatList } from "react-native";

/** Fingers drag a list by themselves; only the browser's mouse doesn't. */
export const useMouseDrag = <Entry>(
  _list: RefObject<FlatList<Entry> | null>,
  _interval: number,
): void => {};

/*
 * Feeds layout events to the hook for three stacked cards and checks the stack's height and the
 * offsets of its cards.
 */
import { act, renderHook } from "@testing-library/react-native";
import type { LayoutChangeEvent } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { useBoardingPassUIHandlers } from "./useBoardingPassUIHandlers";

const metrics = {
  frame: { x: 0, y: 0, width: 360, height: 640 },
  insets: { top: 0, right: 0, bottom: 20, left: 0 },
};

test("a stack is high enough for its highest card, whichever is laid out last", async () => {
  const { result } = await renderHook(
    () =>
      useBoardingPassUIHandlers({
        boardingPassIds: ["a", "b", "c"],
        boardingPassRefs: { current: [] },
        listRef: { current: null },
        isExpanded: false,
        setIsExpanded: () => {},
        hasMultipleSegments: false,
      }),
    {
      wrapper: ({ children }) => (
        <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
      ),
    },
  );
  const createEvent = (height: number) =>
    ({ nativeEvent: { layout: { height } } }) as LayoutChangeEvent;
  // The highest comes in the middle, so keeping the first or the last height would fail.
  for (const height of [52, 700, 630]) {
    await act(() => result.current.handleLayout(createEvent(height)));
  }
  // Card, padding, two covered cards showing 48 each and the bottom inset: 848.
  expect(result.current.contentContainerStyle).toEqual({ height: 700 + 32 + 2 * 48 + 20 });

  // A long name shows whole on a covered card.
  for (const [id, height] of Object.entries({ a: 72, b: 52, c: 64 })) {
    await act(() => result.current.handleHeaderLayout(id, createEvent(height)));
  }
  // Covered headers show all but 4: 72 gives 68 and 52 gives 48. The height of "c" moves nothing,
  // as no card follows it.
  expect(result.current.stackedTops).toEqual([0, 68, 68 + 48]);
  expect(result.current.contentContainerStyle).toEqual({ height: 700 + 32 + 68 + 48 + 20 });
});

/*
 * Checks how far a form scrolls to give the focused field room. Nothing is laid out under Jest, so
 * openKeyboard puts made-up measurements on the scroll view and the field, fires the event that
 * starts the scrolling, and returns the offsets asked for. An empty array means that the form
 * stayed where it was.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { type HostInstance, Keyboard, type ScrollViewInstance, TextInput } from "react-native";
import * as platform from "@/services/platform/platform";
import { KeyboardAwareScrollView } from "./KeyboardAwareScrollView";

/** Shows a form of which 500 points are visible, and tells where it scrolls once the keyboard is there. */
const openKeyboard = async (field: { top: number; height?: number }, scrollTop: number) => {
  const scrollView = createRef<ScrollViewInstance>();
  await render(<KeyboardAwareScrollView ref={scrollView} testID="form" />);
  const scrollTo = jest.fn();
  // Has to come after the render, which fills the ref, and before the event, which reads these
  // values.
  Object.assign(scrollView.current ?? {}, {
    clientHeight: 500,
    scrollTop,
    scrollTo,
    getInnerViewRef: () => ({}),
  });
  // Answers at once with left, top, width and height, where a device would answer later.
  const measureLayout: HostInstance["measureLayout"] = (_content, onMeasured) =>
    onMeasured(16, field.top, 300, field.height ?? 50);
  jest
    .spyOn(TextInput.State, "currentlyFocusedInput")
    .mockReturnValue({ measureLayout } as HostInstance);

  await fireEvent(screen.getByTestId("form"), platform.isIOS ? "keyboardDidShow" : "layout");
  return scrollTo.mock.calls.map(([{ y }]) => y);
};

afterEach(() => jest.restoreAllMocks());

// The offsets leave 64 points below the field: 600 + 50 + 64 - 500 = 214, and 430 + 50 + 64 - 500
// = 44. At 380 the sum is 494, which fits into 500. The field of 600 points would need 364, but
// stops at its own top, 200, so that its beginning stays visible.
test.each([
  ["a field under the keyboard", { top: 600 }, 0, [214]],
  ["a field whose message would be under it", { top: 430 }, 0, [44]],
  ["a field with enough room", { top: 380 }, 0, []],
  ["a field near the top of a form scrolled down", { top: 310 }, 300, []],
  ["a field higher than what is visible", { top: 200, height: 600 }, 0, [200]],
])("%s gets room and moves no further", async (_, field, scrollTop, offsets) => {
  expect(await openKeyboard(field, scrollTop)).toEqual(offsets);
});

test("on iOS the keyboard covers a part of the form", async () => {
  jest.replaceProperty(platform, "isIOS", true);
  jest
    .spyOn(Keyboard, "metrics")
    .mockReturnValue({ screenX: 0, screenY: 500, width: 400, height: 300 });
  // The keyboard takes 300 of the 500 points and leaves 200: 200 + 50 + 64 - 200 = 114. A field at
  // 80 ends at 194 with its room, so nothing moves.
  expect(await openKeyboard({ top: 200 }, 0)).toEqual([114]);
  expect(await openKeyboard({ top: 80 }, 0)).toEqual([]);
});

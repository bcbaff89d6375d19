/*
 * Tests how a sheet opens and closes through its handle, and what the list inside it draws around
 * its entries. The sheet test records its callbacks in one shared array, so their order is checked
 * along with their number. The list tests need a safe area with a known bottom inset, because the
 * space below a footer depends on it. No `SheetHost` is rendered here, yet the sheet's content is
 * expected on the screen.
 */
import { act, render, screen, userEvent } from "@testing-library/react-native";
import { createRef } from "react";
import { Text, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import "@/i18n/i18n";
import { DismissButton } from "../DismissButton";
import { type BottomSheetHandle, BottomSheetWithChildren, CustomBottomSheetFlatList } from ".";

beforeEach(() => jest.useFakeTimers());

const renderWithInset = (element: React.ReactElement, bottom = 0) =>
  render(
    <SafeAreaProvider
      initialMetrics={{
        frame: { x: 0, y: 0, width: 400, height: 800 },
        insets: { top: 0, right: 0, bottom, left: 0 },
      }}
    >
      {element}
    </SafeAreaProvider>,
  );

test("the content is there only while the sheet is open, and every way of closing is told in order", async () => {
  const sheet = createRef<BottomSheetHandle>();
  const calls: unknown[] = [];
  await render(
    <BottomSheetWithChildren
      ref={sheet}
      onBeforeDismiss={() => calls.push("before")}
      onAnimate={(from, to) => calls.push([from, to])}
      onDismiss={() => calls.push("closed")}
    >
      <DismissButton />
    </BottomSheetWithChildren>,
  );

  // Before the first `present` no modal is mounted, so the handle only resets its own state and no
  // callback may run.
  await act(() => sheet.current?.dismiss());
  expect(calls).toEqual([]);

  for (const close of [
    () => act(() => sheet.current?.dismiss()),
    () => userEvent.press(screen.getByRole("button")),
  ]) {
    // Emptied in place, since the callbacks hold on to this very array. The second round also
    // shows that a sheet can be opened again after it was closed.
    calls.length = 0;
    expect(screen.queryByRole("button")).toBeNull();
    await act(() => sheet.current?.present());
    expect(screen.getByRole("button")).toBeOnTheScreen();
    await close();
    expect(screen.queryByRole("button")).toBeNull();
    // -1 stands for closed and 0 for the sheet's single height. "before" comes ahead of [0, -1]
    // because `PresentedSheet` calls `onBeforeDismiss` just before it passes the closing animation
    // on.
    expect(calls).toEqual([[-1, 0], "before", [0, -1], "closed"]);
  }
});

const Footer = () => <View testID="footer" />;

// The last column tells whether a `Spacer` follows the footer even when there is an inset. Only a
// bare component gets one then; an element or a held component relies on the inset alone.
test.each([
  ["an element", <Footer key="footer" />, false],
  ["a component", Footer, true],
  ["a held component", { value: Footer }, false],
])("below a footer given as %s", async (_kind, footer, hasSpaceAboveInset) => {
  for (const inset of [0, 34]) {
    const { unmount } = await renderWithInset(
      <CustomBottomSheetFlatList renderItem={() => null} ListFooterComponent={footer} />,
      inset,
    );
    const siblings = screen.getByTestId("footer").parent?.children ?? [];
    // The footer itself counts as one child and the `Spacer` as the second: with inset 0 it is 2
    // for each kind, with inset 34 it is 2 for the component and 1 for the others.
    expect(siblings).toHaveLength(inset === 0 || hasSpaceAboveInset ? 2 : 1);
    await unmount();
  }
});

test("a list has a title or a header of its own", async () => {
  await render(<CustomBottomSheetFlatList renderItem={() => null} header="Currency" />);
  expect(screen.getByRole("heading", { name: "Currency" })).toBeOnTheScreen();

  // The error is thrown while rendering, so React would also print it to the console.
  jest.spyOn(console, "error").mockImplementation(() => {});
  await expect(
    render(
      <CustomBottomSheetFlatList
        renderItem={() => null}
        header="Currency"
        ListHeaderComponent={<Text>Currency</Text>}
      />,
    ),
  ).rejects.toThrow("You cannot use header and ListHeaderComponent at the same time");
});

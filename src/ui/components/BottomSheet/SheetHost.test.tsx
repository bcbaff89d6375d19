/*
 * Tests the way of a sheet from its screen to the host that draws it, in particular when the host
 * comes later than the request to open. One handle is shared by the tests, and each render
 * attaches it anew. `App` adds the host or takes the sheet's screen away by a change of props, so
 * the rest of the tree stays mounted meanwhile.
 */
import { act, render, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { Text } from "react-native";
import { type BottomSheetHandle, BottomSheetWithChildren, SheetHost } from ".";

// The real portal is needed here, since handing sheets over to the host is what these tests are
// about.
jest.unmock("./SheetPortal");

const sheet = createRef<BottomSheetHandle>();

const App = ({ hasHost = false, text }: { hasHost?: boolean; text?: string }) => (
  <>
    {text && (
      <BottomSheetWithChildren ref={sheet}>
        <Text>{text}</Text>
      </BottomSheetWithChildren>
    )}
    {hasHost && <SheetHost />}
  </>
);

test("a sheet waits for the host, follows its screen and goes with it", async () => {
  const { rerender } = await render(<App text="8 kg" />);
  await act(() => sheet.current?.present());
  // The sheet has been handed over, but nothing draws it until there is a host.
  expect(screen.queryByText("8 kg")).toBeNull();

  await rerender(<App hasHost text="8 kg" />);
  expect(screen.getByText("8 kg")).toBeOnTheScreen();
  await rerender(<App hasHost text="23 kg" />);
  expect(screen.getByText("23 kg")).toBeOnTheScreen();
  // Without a text the sheet's component is unmounted, and its portal takes the sheet back from
  // the host.
  await rerender(<App hasHost />);
  expect(screen.queryByText("23 kg")).toBeNull();
});

test("a sheet that is closed before the host comes stays closed and can be opened later", async () => {
  const { rerender } = await render(<App text="8 kg" />);
  await act(() => sheet.current?.present());
  // No modal exists before the host does, so `dismiss` withdraws the wish to open instead of
  // closing anything.
  await act(() => sheet.current?.dismiss());
  await rerender(<App hasHost text="8 kg" />);
  expect(screen.queryByText("8 kg")).toBeNull();

  await act(() => sheet.current?.present());
  expect(screen.getByText("8 kg")).toBeOnTheScreen();
});

test("a sheet whose end dismisses it again has ended once, and can be opened later", async () => {
  // The inner call comes when the sheet already counts as closed, so it doesn't reach the
  // library's modal again. Otherwise `onDismiss` could run more than once or the next opening
  // could fail.
  const onDismiss = jest.fn(() => sheet.current?.dismiss());
  await render(
    <>
      <BottomSheetWithChildren ref={sheet} onDismiss={onDismiss}>
        <Text>8 kg</Text>
      </BottomSheetWithChildren>
      <SheetHost />
    </>,
  );
  await act(() => sheet.current?.present());
  await act(() => sheet.current?.dismiss());
  expect(screen.queryByText("8 kg")).toBeNull();
  expect(onDismiss).toHaveBeenCalledTimes(1);

  await act(() => sheet.current?.present());
  expect(screen.getByText("8 kg")).toBeOnTheScreen();
});

/*
 * Covers what the lists add to those of React Native: placeholder rows while data loads, the error
 * when these can't be drawn, and default rows and section titles. The entries are plain item
 * props, so the tests pass no renderItem and go through the defaults.
 */
import { render, screen, userEvent } from "@testing-library/react-native";
import { Text } from "react-native";
import { List, ListWithSections } from ".";

const data = [{ label: "Zurich" }, { label: "Vienna" }];

test("shows placeholder rows in place of the data while it loads", async () => {
  const skeleton = {
    showSkeleton: true,
    skeletonItemCount: 4,
    renderSkeletonItem: (index: number) => <Text>{`placeholder ${index}`}</Text>,
  };
  // Would give every placeholder the key "undefined", as placeholders are empty objects. List uses
  // keys made from the index in its place while it loads.
  const keyExtractor = ({ label }: { label?: string }) => String(label?.toLowerCase());
  await render(<List data={data} keyExtractor={keyExtractor} skeleton={skeleton} />);
  expect(screen.getAllByText(/placeholder \d/)).toHaveLength(4);
  expect(screen.queryByText("Zurich")).toBeNull();

  // The same list goes from loading to loaded, so the placeholders have to give way to the data
  // without a new mount.
  await screen.rerender(<List data={data} skeleton={{ ...skeleton, showSkeleton: false }} />);
  expect(screen.queryByText(/placeholder/)).toBeNull();
  expect(screen.getByText("Zurich")).toBeOnTheScreen();
  expect(screen.getByText("Vienna")).toBeOnTheScreen();
});

test("refuses to load without placeholder rows", async () => {
  // React also logs an error thrown while rendering, which would clutter the test's output.
  const log = jest.spyOn(console, "error").mockImplementation(() => {});
  await expect(async () =>
    render(<List data={data} skeleton={{ showSkeleton: true, skeletonItemCount: 4 }} />),
  ).rejects.toThrow("renderSkeletonItem is required when showSkeleton is true in List");
  log.mockRestore();
});

test("shows sections with their titles and rows that can be pressed", async () => {
  const press = jest.fn();
  await render(
    <ListWithSections
      sections={[
        { title: "Switzerland", data: [{ label: "Zurich", onPress: press }] },
        { title: "Austria", data: [{ label: "Vienna" }] },
      ]}
    />,
  );

  expect(screen.getByText("Austria")).toBeOnTheScreen();
  // The handler is part of the entry: the default row spreads the entry into Item, which takes
  // onPress from there.
  await userEvent.press(screen.getByText("Zurich"));
  expect(press).toHaveBeenCalledTimes(1);
});

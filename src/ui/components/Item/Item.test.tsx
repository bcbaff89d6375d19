/*
 * Checks which props a row refuses, how its parts are named for tests, and how many of two quick
 * presses arrive. A refused row throws while it renders, the named parts are looked up by test
 * identifier, and the presses go to the text inside the row, from where they have to reach the row
 * itself.
 */
import { render, screen, userEvent } from "@testing-library/react-native";
import { Text } from "react-native";
import { tID } from "@/ui/design-system/testIdentifiers";
import { Item, type ItemProps } from ".";

const extra = <Text>extra</Text>;

afterEach(() => jest.useRealTimers());

// The second case fills both slots twice and expects the message of the right slot, which is
// checked first.
test.each<[string, ItemProps, string]>([
  [
    "no text",
    { label: "", leftIconName: "Plane" },
    "Item must have at least a label or a description",
  ],
  [
    "both slots filled twice",
    {
      label: "row",
      rightChildren: extra,
      rightIconName: "Plane",
      leftChildren: extra,
      leftIconName: "Plane",
    },
    "Item must have either rightChildren or rightIconName, not both",
  ],
  [
    "the left slot filled twice",
    { label: "row", leftChildren: extra, leftIconName: "Plane" },
    "Item must have either leftChildren or leftIconName, not both",
  ],
])("refuses a row with %s", async (_name, props, message) => {
  // React also logs an error thrown in rendering, so the console is silenced for the expected one.
  const log = jest.spyOn(console, "error").mockImplementation(() => {});
  await expect(async () => render(<Item {...props} />)).rejects.toThrow(message);
  log.mockRestore();
});

test("names its parts after the list's context and keeps the index 0", async () => {
  await render(
    <Item label="Zurich" description="ZRH" index={0} testIDContext="recent_searches_widget" />,
  );

  const getID = (part: string) => tID(`recent_searches_widget_list_item_0_${part}`) ?? "";
  expect(screen.getByTestId(getID("main_text"))).toHaveTextContent("Zurich");
  expect(screen.getByTestId(getID("subline"))).toHaveTextContent("ZRH");
  // The holders of the right text and icon are drawn even when empty; the left slot is left out.
  expect(screen.getByTestId(getID("right_text"))).toBeOnTheScreen();
  expect(screen.getByTestId(getID("right_icon"))).toBeOnTheScreen();
  expect(screen.queryByTestId(getID("left_icon"))).toBeNull();
});

test.each<[string, ItemProps, number]>([
  ["an ordinary row, which may open a screen, once", {}, 1],
  ["a row with a control each time", { rightChildren: extra }, 2],
  ["a row that isn't pressable never", { pressable: false }, 0],
  ["a disabled row never", { disabled: true }, 0],
])("two quick presses reach %s", async (_name, props, presses) => {
  // On a busy machine the second press would come too late to be a quick one.
  jest.useFakeTimers();
  const press = jest.fn();
  await render(<Item label="Zurich" onPress={press} {...props} />);

  await userEvent.press(screen.getByText("Zurich"));
  await userEvent.press(screen.getByText("Zurich"));
  // The row with a control gets both presses because it uses `onPress` itself, not the version
  // from `usePressOnce`.
  expect(press).toHaveBeenCalledTimes(presses);
});

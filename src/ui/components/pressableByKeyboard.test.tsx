/*
 * Renders a tab control and a radio row with the real `View`, to check the property that lets
 * Android's keyboards and switches reach them. Each row of the table pairs the role to look for
 * with the element.
 */
import { render, screen } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { createRadioRow } from "./createRadioRow";
import { Item } from "./Item";
import { TabControl } from "./TabControl";

// Its stand-in for tests takes every property as it is.
jest.unmock("react-native/Libraries/Components/View/View");

const ignore = () => {};

test.each<["tab" | "radio", ReactElement]>([
  ["tab", <TabControl key="tabs" values={["One", "Two"]} selectedIndex={0} onChange={ignore} />],
  [
    "radio",
    <Item
      key="row"
      {...createRadioRow({ label: "One", selected: false, onPress: ignore, testID: "one" })}
    />,
  ],
])("Android lets a keyboard or switch press each %s", async (role, element) => {
  await render(element);
  // `getAllByRole` throws if it finds nothing, so the loop can't pass without having checked a
  // control.
  for (const control of screen.getAllByRole(role)) expect(control).toHaveProp("focusable", true);
});
